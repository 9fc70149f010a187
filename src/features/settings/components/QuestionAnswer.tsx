/*
 * Shows one question as a heading that opens to its answer, which is not rendered until then.
 */
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { QuestionAnswerDTO } from '../types';
import { ExpandableRow } from './ExpandableRow';

export function QuestionAnswer({ question, answer }: QuestionAnswerDTO) {
  return (
    <ExpandableRow title={question} titleSize="large">
      <CustomText color={color.gray}>{answer}</CustomText>
    </ExpandableRow>
  );
}
