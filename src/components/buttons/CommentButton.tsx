import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonProps } from './BasicButton';

interface Props
  extends Pick<BasicButtonProps, 'onPress' | 'style' | 'size' | 'textColor' | 'textStyle' | 'buttonColor'> {
  /** Without a label the button is a circle. */
  text?: boolean;
  icon?: boolean;
  answerText?: boolean;
  commentCount?: number;
}

export function CommentButton({
  text = true,
  icon = true,
  answerText = false,
  commentCount = 0,
  textColor = color.gray,
  ...button
}: Props) {
  const { t } = useTranslation();
  const label = answerText
    ? t('general.actions.answer')
    : commentCount > 0
      ? t('general.actions.commentWithCount', { count: commentCount })
      : t('general.actions.comment');
  return (
    <BasicButton
      {...button}
      textColor={textColor}
      text={text ? label : undefined}
      accessibilityLabel={label}
      icon={icon && <MaterialIcons name="comment" size={text ? 17 : 19} color={textColor} />}
    />
  );
}
