import { valibotResolver } from '@hookform/resolvers/valibot';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useForm } from '#/core/useForm';
import { QuestionInput } from '#/features/shop/orders/components/QuestionInput';
import {
  askable,
  entriesOf,
  submittedAnswers,
  type TicketFormValues,
  ticketFormSchema,
} from '#/features/shop/orders/ticketForm';
import type { DynamicInfoDTO, SubmittedAnswers } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { FormScrollView } from '#/platform/window/keyboard';

interface Answered {
  ticketId: number;
  studentDynamicInfo: SubmittedAnswers['studentDynamicInfo'];
}

interface AnswersProps {
  dynamicInfo: DynamicInfoDTO;
  /** Each is asked about by itself, in this order. */
  reservedTickets: number[];
  onSubmit: (answers: Answered[]) => void;
  loading?: boolean;
}

interface Props extends AnswersProps {
  /** Of whoever shows it: the answers begin anew with the first. */
  currentStep?: number;
}

/** A ticket's questions to its buyer. */
export const EnterTicketFormView = ({ currentStep = 1, ...answers }: Props) => (
  <Answers key={String(currentStep === 1)} {...answers} />
);

function Answers({ dynamicInfo, reservedTickets, onSubmit, loading }: AnswersProps) {
  const { t } = useTranslation();
  const questions = askable(dynamicInfo.questions);
  const data = reservedTickets.map((userProductId) => ({ userProductId, dynamicInfo }));
  const { control, handleSubmit } = useForm<TicketFormValues>({
    resolver: valibotResolver(ticketFormSchema) as never,
    mode: 'onChange',
    defaultValues: { questions: entriesOf([{ entity: {}, data }]) },
  });
  const submit = handleSubmit((values) =>
    onSubmit(
      submittedAnswers(values).map(({ userProductId, ...answers }) => ({ ticketId: userProductId, ...answers })),
    ),
  );
  const confirm = () =>
    showAlert(t('zelEvent.formView.confirmFormTitle'), t('zelEvent.formView.confirmFormBody'), [
      { text: t('general.actions.no'), style: 'cancel' },
      { text: t('general.actions.yes'), onPress: submit },
    ]);
  return (
    <FormScrollView contentContainerStyle={styles.page}>
      <CustomText bold size="gigantic" textAlign="center" accessibilityRole="header">
        {t('zelEvent.formView.answerTicketForm')}
      </CustomText>
      <CustomText bold size="large" textAlign="center">
        {dynamicInfo.description}
      </CustomText>
      {reservedTickets.map((ticketId, place) => (
        <View key={ticketId} style={styles.ticket}>
          <CustomText bold size="large" textAlign="center">
            {t('zelEvent.formView.ticket', { number: place + 1 })}
          </CustomText>
          {questions.map((question, index) => (
            <QuestionInput
              key={question.questionId}
              question={question}
              index={place * questions.length + index}
              control={control}
            />
          ))}
        </View>
      ))}
      <View style={styles.next}>
        <BasicButton
          size="gigantic"
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={t('general.actions.next')}
          loading={loading}
          onPress={confirm}
        />
      </View>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 15, padding: 10 },
  ticket: { padding: 10, borderRadius: 15, backgroundColor: color.whiteShade },
  next: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 20 },
});
