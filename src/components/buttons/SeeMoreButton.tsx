/*
 * Draws a toggle for expandable content without keeping its state: the caller has to flip seeMore
 * in onPress.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonProps } from './BasicButton';

interface Props extends Pick<BasicButtonProps, 'onPress' | 'style' | 'textColor' | 'buttonColor'> {
  /** The content that it controls is expanded. */
  seeMore: boolean;
}

export function SeeMoreButton({ seeMore, style, textColor = color.gray, ...button }: Props) {
  const { t } = useTranslation();
  // Label and arrow tell what a press will do, so a true seeMore shows the "see less" words. The
  // caller's style follows the centring and can undo it.
  return (
    <BasicButton
      {...button}
      style={[styles.centred, style]}
      textColor={textColor}
      text={t(seeMore ? 'general.actions.seeLess' : 'general.actions.seeMore')}
      icon={<MaterialIcons name={seeMore ? 'expand-less' : 'expand-more'} size={22} color={textColor} />}
    />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
