/*
 * Wraps BasicButton as an edit icon with or without the word beside it; alone, the icon grows from
 * 15 to 22.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonProps } from './BasicButton';

interface Props
  extends Pick<BasicButtonProps, 'onPress' | 'style' | 'textColor' | 'buttonColor' | 'accessibilityLabel'> {
  text?: boolean;
  /** What it is for, in a screen reader's words: one page may have several. */
  of?: string;
}

export function EditButton({ text = true, of, textColor = color.gray, ...button }: Props) {
  const { t } = useTranslation();
  // With "photo" as its object the button is read as the edit word, a colon and "photo"; filter
  // drops a missing one together with its colon. The spread comes after, so a caller's own
  // accessibilityLabel wins.
  return (
    <BasicButton
      accessibilityLabel={[t('general.actions.edit'), of].filter(Boolean).join(': ')}
      {...button}
      textColor={textColor}
      text={text ? t('general.actions.edit') : undefined}
      icon={<MaterialIcons name="create" size={text ? 15 : 22} color={textColor} />}
    />
  );
}
