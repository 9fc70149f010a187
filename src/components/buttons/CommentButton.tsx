/*
 * Turns a comment or answer action into a BasicButton, with an icon before the label and the
 * number of comments after it. The text colour is taken out of the passed-on props because icon,
 * label and count share it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonProps, LABEL_SIZES } from './BasicButton';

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
  const label = t(answerText ? 'general.actions.answer' : 'general.actions.comment');
  // Three comments give "(3)" on screen and a count in the spoken label; zero gives neither, and
  // an answer button leaves the count out whatever it is. Without text only the spoken label
  // carries it.
  const showsCount = !answerText && commentCount > 0;
  return (
    <BasicButton
      {...button}
      textColor={textColor}
      text={text ? label : undefined}
      accessibilityLabel={showsCount ? t('general.actions.commentWithCount', { count: commentCount }) : label}
      icon={icon && <MaterialIcons name="comment" size={text ? 17 : 19} color={textColor} />}
      // Apart from the label, which may be cut off.
      iconRight={
        text &&
        showsCount && (
          <CustomText bold fontSize={LABEL_SIZES[button.size ?? 'medium']} color={textColor} style={button.textStyle}>
            {`(${commentCount})`}
          </CustomText>
        )
      }
    />
  );
}
