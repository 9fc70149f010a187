/*
 * Draws a heart with a left-to-right gradient and two grey arrows in one SVG, then lays the
 * wordmark over it in a separate, absolutely placed view. All lengths derive from `size`, which is
 * the width. At 30 the drawing is about 25 high, and the wordmark is 22.5 wide and starts 7.5
 * below the top.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { ZeltoraWordmark } from './ZeltoraWordmark';

/** A heart that bears the product's name, with two arrows that meet at its tip. */
export function HeartWithIcon({ size = 30 }: { size?: number }) {
  // The id is unique to this instance. With a fixed id, two hearts on one web page would share it,
  // and `url(#…)` could pick the other heart's gradient.
  const gradient = useId();
  return (
    <View>
      <Svg width={size} height={(size * 101) / 121} viewBox="0 0 121 101" fill="none">
        <Defs>
          <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="1.132" y1="49.967" x2="120.407" y2="49.967">
            <Stop offset="0" stopColor="#0798ED" />
            <Stop offset="0.93" stopColor="#8AE6DA" />
          </LinearGradient>
        </Defs>
        <Path
          fill={`url(#${gradient})`}
          d="M60.5 98.9C19.06 70.9 4.5 51.86 4.5 30.58C4.5 13.22 16.82 .9 32.5 .9C43.7 .9 54.34 6.5 60.5 16.58C66.66 6.5 77.3 .9 88.5 .9C104.18 .9 116.5 13.22 116.5 30.58C116.5 51.86 101.94 70.9 60.5 98.9z"
        />
        <Path
          fill="#95A1A9"
          d="M8 84.5Q8 83 9.5 83L18.5 83Q20 83 20 81.5L20 78.5Q20 77 21.19 77.91L31.81 86.09Q33 87 31.81 87.91L21.19 96.09Q20 97 20 95.5L20 92.5Q20 91 18.5 91L9.5 91Q8 91 8 89.5zM113 84.5Q113 83 111.5 83L102.5 83Q101 83 101 81.5L101 78.5Q101 77 99.81 77.91L89.19 86.09Q88 87 89.19 87.91L99.81 96.09Q101 97 101 95.5L101 92.5Q101 91 102.5 91L111.5 91Q113 91 113 89.5z"
        />
      </Svg>
      <View style={{ position: 'absolute', top: size / 4, width: size, alignItems: 'center' }}>
        <ZeltoraWordmark size={(3 * size) / 4} />
      </View>
    </View>
  );
}
