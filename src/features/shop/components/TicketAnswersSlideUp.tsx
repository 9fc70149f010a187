/*
 * Fills a sheet of half the window's height with questions and their answers, in the order given.
 * The parent opens it through `slideUpRef`.
 */
import type { Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { AnswerDTO } from '../types';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  /**
   * When missing or empty, the sheet has its title and no rows. Question ids serve as keys, so
   * each question may come only once.
   */
  answers?: AnswerDTO[];
}

/** What the buyer of a ticket has answered its organiser. */
export function TicketAnswersSlideUp({ slideUpRef, answers }: Props) {
  const { t } = useTranslation();
  // Only the type 'STRING' shows `textAnswer`; every other type is drawn from its choices, and
  // missing choices count as an empty list.
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={t('ticket.preferences')} height={0.5 * WINDOW_HEIGHT}>
      <ScrollView contentContainerStyle={{ gap: 12, paddingTop: 15, paddingBottom: 30 }}>
        {answers?.map(({ question, textAnswer, choiceAnswers = [] }) => (
          <View key={question.questionId}>
            <CustomText bold>{question.questionText}</CustomText>
            {question.questionType === 'STRING' ? (
              <CustomText>{textAnswer}</CustomText>
            ) : (
              <MetadataList data={choiceAnswers.map(({ choiceId, value }) => ({ id: choiceId, label: value }))} />
            )}
          </View>
        ))}
      </ScrollView>
    </CustomSlideUp>
  );
}
