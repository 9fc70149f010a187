import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonProps } from './BasicButton';

interface Props
  extends Pick<BasicButtonProps, 'onPress' | 'style' | 'textColor' | 'buttonColor' | 'accessibilityLabel'> {
  text?: boolean;
}

export function EditButton({ text = true, textColor = color.gray, ...button }: Props) {
  const { t } = useTranslation();
  return (
    <BasicButton
      accessibilityLabel={t('general.actions.edit')}
      {...button}
      textColor={textColor}
      text={text ? t('general.actions.edit') : undefined}
      icon={<MaterialIcons name="create" size={text ? 15 : 22} color={textColor} />}
    />
  );
}
