/*
 * Shows the frequently asked questions as a screen of separate cards, using the same hook as
 * QuestionsAnswersList.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color, constant } from '#/components/theme';
import { QuestionAnswer } from '../components/QuestionAnswer';
import { useFrequentlyAskedQuestions } from '../useFrequentlyAskedQuestions';

export function ZelFAQScreen() {
  // While the questions are missing, the status with its retry appears inside the container. With
  // an empty list the map below adds nothing to it.
  const { questions, state, load, isMissing } = useFrequentlyAskedQuestions();
  return (
    <ScreenContainer scrollable>
      {isMissing && <LoadStatus state={state} onRetry={load} />}
      {questions.map((entry) => (
        <View key={entry.id} style={styles.card}>
          <QuestionAnswer {...entry} />
        </View>
      ))}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 8, borderRadius: constant.CARD_BORDER_RADIUS, backgroundColor: color.white },
});
