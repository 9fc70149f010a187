import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The brand gradient as a background for anything. */
export function ZeltoraGradientWrapper({ style, children }: Props) {
  return (
    <LinearGradient
      colors={[color.zeltoraDarkBlue, color.zeltoraLightBlue]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
