/*
 * Lists the frequently asked questions with a line between them, or shows the load status with a
 * retry while they are missing.
 */
import { StyleSheet, View } from 'react-native';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useFrequentlyAskedQuestions } from '../useFrequentlyAskedQuestions';
import { QuestionAnswer } from './QuestionAnswer';

export function QuestionsAnswersList() {
  const { questions, state, load, isMissing } = useFrequentlyAskedQuestions();
  if (isMissing) return <LoadStatus state={state} onRetry={load} />;
  // The first entry gets no line above it, so lines fall only between entries.
  return questions.map((entry, index) => (
    <View key={entry.id} style={index > 0 && styles.divided}>
      <QuestionAnswer {...entry} />
    </View>
  ));
}

const styles = StyleSheet.create({ divided: { borderTopWidth: 1, borderTopColor: color.slateLight } });
