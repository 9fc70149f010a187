import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { FormFields } from '#/components/containers/FormFields';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useForm } from '#/core/useForm';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { ProductPicture } from '../../components/ProductPicture';
import type { LoadedOrderForm } from '../../types';
import { entriesOf, type TicketFormValues, ticketFormSchema } from '../ticketForm';
import { QuestionCards } from './QuestionCards';

interface Props {
  orderId: number;
  sections: LoadedOrderForm[];
  isBusy: boolean;
  onSubmit: (values: TicketFormValues) => void;
}

/** The organisers' questions, once for each ticket or product that was bought. */
export function TicketForm({ orderId, sections, isBusy, onSubmit }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const answers = useAppSelector(({ productOrder }) => productOrder.ticketAnswers);
  const dispatch = useAppDispatch();
  const { control, handleSubmit, subscribe } = useForm<TicketFormValues>({
    resolver: valibotResolver(ticketFormSchema) as never,
    mode: 'onChange',
    defaultValues: { questions: entriesOf(sections, answers, orderId) },
  });
  // The reservation can end, or the app be closed, before the order is paid.
  useEffect(() => {
    const keep = ({ values: { questions } }: { values: TicketFormValues }) => {
      for (const dynamicInfoId of new Set(questions.map((question) => question.dynamicInfoId))) {
        const answers = questions
          .filter((question) => question.dynamicInfoId === dynamicInfoId)
          .map((question) => ({ ...question, orderId }));
        dispatch(ZelProductActions.onKeepTicketAnswersRequest({ dynamicInfoId, answers }));
      }
    };
    return subscribe({ formState: { values: true }, callback: keep });
  }, [dispatch, subscribe, orderId]);

  return (
    <>
      <FormFields isSaving={isBusy} style={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}>
        <CustomText bold size="huge" textAlign="center" accessibilityRole="header">
          {t('zelProduct.enterDynamicInfo')}
        </CustomText>
        {sections.map((section) => {
          const { entity } = section;
          return (
            <View key={entity.entityId} style={styles.section}>
              <View style={styles.heading}>
                <ProductPicture
                  isTicket={entity.entityType === 'TICKET'}
                  pictureUrl={entity.entityLogoUrl}
                  backgroundColor={color.white}
                />
                <CustomText bold size="large" style={styles.name}>
                  {entity.entityName}
                </CustomText>
              </View>
              <QuestionCards sections={sections} section={section} control={control} />
            </View>
          );
        })}
      </FormFields>
      <ActionButtonBar
        buttonText={t('general.actions.moveOn')}
        containerBackgroundColor="rgba(255,255,255,0.6)"
        loading={isBusy}
        onPress={handleSubmit(onSubmit)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingVertical: 15 },
  section: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
