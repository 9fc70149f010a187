/*
 * Shows the student's own picture beside a button that invites to rate or to answer. The panel
 * takes the picture from the store and leaves the press to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZelRatingsIcon } from '#/components/icons/ZelRatingsIcon';
import { ZelQuestionsIcon } from '#/components/spare/ZelQuestionsIcon';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';

interface Props {
  /**
   * Chooses the icon and the text together: 'zelRatings' asks to rate a course, 'zelQuestions' to
   * see and answer.
   */
  type: 'zelRatings' | 'zelQuestions';
  onPressButton?: () => void;
}

/** Asks the student to rate or to answer. */
export function RateAnswerPanel({ type, onPressButton }: Props) {
  const { t } = useTranslation();
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  const rates = type === 'zelRatings';
  // Held under a capital letter because JSX reads a lowercase tag as a built-in element and not as
  // a variable.
  const Icon = rates ? ZelRatingsIcon : ZelQuestionsIcon;
  return (
    <View style={styles.row}>
      <Avatar pictureUrl={pictureUrl} size={33} />
      <BasicButton
        style={styles.button}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t(rates ? 'feed.rateCourse' : 'feed.seeAndAnswer')}
        icon={<Icon size={20} color={color.white} />}
        onPress={onPressButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { flex: 1 },
});
