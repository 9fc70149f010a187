import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement } from 'react';
import { color } from '#/components/theme';

interface Props {
  focused: boolean;
  /** Draws the icon in the given colour. */
  children: (color: string) => ReactElement;
}

/** Grey while its tab is behind, in the brand gradient while it is in front. */
export function GradientTabIcon({ focused, children }: Props) {
  if (!focused) return children(color.grayLight);
  return (
    <MaskedView maskElement={children(color.grayLight)}>
      <LinearGradient
        colors={[color.zeltoraDarkBlue, color.zeltoraLightBlue]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
      >
        {children('rgba(1,1,1,0)')}
      </LinearGradient>
    </MaskedView>
  );
}
