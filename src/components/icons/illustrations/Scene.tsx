import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { color } from '#/components/theme';

export interface SceneProps {
  width: number;
  height?: number;
  /** Paints the brand gradient behind the scene; without it the scene fades out downwards over what lies behind. */
  backdrop?: boolean;
}

interface Props extends SceneProps {
  /** Outlines of what stands farther away and of what stands in front. */
  far: string;
  near: string;
}

/** White silhouettes that fill their box, cut off at the sides or at the top where its proportions differ. */
export function Scene({ far, near, width, height = (width * 220) / 390, backdrop = false }: Props) {
  const id = useId();
  const fill = backdrop ? 'white' : `url(#${id}fade)`;
  return (
    <Svg width={width} height={height} viewBox="0 0 390 220" preserveAspectRatio="xMidYMax slice">
      <Defs>
        <LinearGradient id={`${id}sky`} gradientUnits="userSpaceOnUse" x1="0" y1="220" x2="390" y2="0">
          <Stop offset="0" stopColor={color.zeltoraDarkBlue} />
          <Stop offset="1" stopColor={color.zeltoraLightBlue} />
        </LinearGradient>
        <LinearGradient id={`${id}fade`} gradientUnits="userSpaceOnUse" x1="0" y1="90" x2="0" y2="220">
          <Stop offset="0" stopColor="white" />
          <Stop offset="1" stopColor="white" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {backdrop && <Rect x={-390} y={-390} width={1170} height={610} fill={`url(#${id}sky)`} />}
      {/* White texts stand on a scene without a backdrop. */}
      <Path d={far} fill={fill} fillRule="evenodd" opacity={backdrop ? 0.2 : 0.08} />
      <Path d={near} fill={fill} fillRule="evenodd" opacity={backdrop ? 0.32 : 0.13} />
    </Svg>
  );
}
