import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/components/status/LoadFailed';
import { color } from '#/components/theme';
import { useFrequentlyAskedQuestions } from '../useFrequentlyAskedQuestions';
import { QuestionAnswer } from './QuestionAnswer';

export function QuestionsAnswersList() {
  const { questions, load, nothingCame } = useFrequentlyAskedQuestions();
  if (nothingCame) return <LoadFailed onRetry={load} />;
  return questions.map((entry, index) => (
    <View key={entry.id} style={index > 0 && styles.divided}>
      <QuestionAnswer {...entry} />
    </View>
  ));
}

const styles = StyleSheet.create({ divided: { borderTopWidth: 1, borderTopColor: color.slateLight } });
