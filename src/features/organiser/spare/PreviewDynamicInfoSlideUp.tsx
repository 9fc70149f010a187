import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomSelectInput } from '#/components/inputs/CustomSelectInput';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import type { DynamicInfoDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  dynamicInfo?: Partial<DynamicInfoDTO>;
  /** Tells organisers where they find the answers. */
  showAdminInfo?: boolean;
}

/** What the buyers of a ticket are asked, to look at only. */
export function PreviewDynamicInfoSlideUp({ slideUpRef, dynamicInfo = {}, showAdminInfo = false }: Props) {
  const { t } = useTranslation();
  const { description, questions = [] } = dynamicInfo;
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={t('ticket.edit.previewDynamicInfo')} height={0.6 * WINDOW_HEIGHT}>
      <ScrollView contentContainerStyle={styles.column}>
        {showAdminInfo && (
          <View style={styles.info}>
            <MaterialCommunityIcons name="alert-circle" size={30} color={color.azureBlue} />
            <CustomText textAlign="center">{t('ticket.findFormAnswersInfo')}</CustomText>
          </View>
        )}
        <CustomText style={styles.description}>{description}</CustomText>
        {questions.map(({ questionId, questionText, questionType, choices = [] }) =>
          questionType === 'STRING' ? (
            <CustomTextInput
              key={questionId}
              disabled
              header={questionText || '-'}
              placeholder={t('ticket.edit.answerTypeText')}
            />
          ) : (
            <CustomSelectInput
              key={questionId}
              preview
              multiSelect={questionType === 'MULTI_CHOICE'}
              header={questionText || '-'}
              sliderHeader={questionText}
              placeholder={t(
                questionType === 'ONE_CHOICE'
                  ? 'ticket.edit.answerTypeSingleChoice'
                  : 'ticket.edit.answerTypeMultipleChoice',
              )}
              value={[]}
              data={choices.map(({ choiceId, value }) => ({ id: choiceId, label: value }))}
            />
          ),
        )}
      </ScrollView>
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10, paddingTop: 15, paddingBottom: 30 },
  info: { alignItems: 'center', gap: 5, padding: 10, borderRadius: 15, backgroundColor: color.whiteShadeDark },
  description: { marginBottom: 10 },
});
