import { FIGMA_TEXT_SIZE } from '#/components/theme';
import { CustomText, type CustomTextProps } from '../text/CustomText';

type Props = Omit<CustomTextProps, 'size' | 'fontSize' | 'autoLink' | 'phoneLink' | 'phoneLinkColor' | 'openUrl'>;

/** A plain text sized by the design drawings alone. */
export function CustomTextLight({ figmaSize = 12, ...text }: Props) {
  return <CustomText {...text} fontSize={FIGMA_TEXT_SIZE[figmaSize] ?? FIGMA_TEXT_SIZE[12]} />;
}
