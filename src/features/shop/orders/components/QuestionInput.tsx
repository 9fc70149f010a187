import { type Control, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { FormCheckInput } from '#/components/inputs/FormCheckInput';
import { FormRadioInput } from '#/components/inputs/FormRadioInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { QuestionDTO } from '../../types';
import type { TicketFormValues } from '../ticketForm';

interface Props {
  question: QuestionDTO;
  /** Its place among all questions of the order. */
  index: number;
  control: Control<TicketFormValues>;
}

/** One question about one ticket. */
export function QuestionInput({ question, index, control }: Props) {
  const { t } = useTranslation();
  const { questionText, questionType, choices = [] } = question;
  const name = `questions.${index}.questionValue` as const;
  const { errors } = useFormState({ control, name });
  const error = errors.questions?.[index]?.questionValue;
  const field = { control, name };
  const data = choices.map(({ choiceId, value }) => ({ id: choiceId, value }));

  return (
    <View style={{ gap: 5, marginTop: 10 }}>
      <CustomText bold color={error ? color.red : color.grayDark}>
        {questionText}
      </CustomText>
      {questionType === 'STRING' && (
        <FormTextInput
          {...field}
          accessibilityLabel={questionText}
          placeholder={t('general.actions.writeAnswerPlaceholder')}
        />
      )}
      {questionType === 'ONE_CHOICE' && <FormRadioInput {...field} data={data} />}
      {questionType === 'MULTI_CHOICE' && <FormCheckInput {...field} data={data} />}
    </View>
  );
}
