import { type Control, useFieldArray, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { useHoldOnLoss } from '#/platform/window/secondTap';
import { newQuestion, type QuestionForm } from '../questionForm';
import { QuestionBox } from './QuestionBox';

interface Props<Form extends QuestionForm> {
  control: Control<Form>;
  darkMode?: boolean;
}

/** What the buyers of a ticket are asked, in the order in which they see it. */
export function QuestionFields<Form extends QuestionForm>({ control: form, darkMode = false }: Props<Form>) {
  const { t } = useTranslation();
  // Every such form has these fields, whatever else it has.
  const control = form as unknown as Control<QuestionForm>;
  const { fields, append, remove, swap } = useFieldArray({ control, name: 'questions' });
  const { errors } = useFormState({ control, name: 'questions' });
  useHoldOnLoss(fields.length);
  return (
    <View style={styles.column}>
      <FormTextInput
        control={control}
        name="ticketFormDescription"
        darkMode={darkMode}
        header={t('ticket.edit.formDescriptionTitle')}
        placeholder={t('ticket.edit.formDescriptionPlaceholder')}
      />
      {fields.map(({ id }, index) => (
        <QuestionBox
          key={id}
          control={control}
          index={index}
          darkMode={darkMode}
          onMoveUp={index > 0 ? () => swap(index, index - 1) : undefined}
          onMoveDown={index < fields.length - 1 ? () => swap(index, index + 1) : undefined}
          onRemove={() => remove(index)}
        />
      ))}
      <View style={styles.add}>
        <CustomButton
          type="blue"
          iconType="add"
          text={t('ticket.edit.addQuestion')}
          onPress={() => append(newQuestion())}
        />
        {errors.questions?.root && (
          <CustomText textAlign="center" color={color.red} style={styles.missing}>
            {t('zelProduct.missingQuestionsInForm')}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  add: { alignItems: 'center', gap: 10 },
  missing: { fontStyle: 'italic' },
});
