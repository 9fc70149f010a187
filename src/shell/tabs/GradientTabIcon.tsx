import MaskedView from '@react-native-masked-view/masked-view';
import type { ReactElement } from 'react';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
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
      <ZeltoraGradientWrapper>{children('rgba(1,1,1,0)')}</ZeltoraGradientWrapper>
    </MaskedView>
  );
}
