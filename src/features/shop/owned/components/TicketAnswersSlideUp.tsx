import type { Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import type { AnswerDTO } from '../../types';

interface AnswersProps {
  /** Tickets of the first generation bring them along; */
  answers?: AnswerDTO[];
  /** those of today's are asked for by this. */
  studentDynamicInfoId?: number;
}

/** What the buyer of a ticket has answered its organiser. */
export function TicketAnswersSlideUp({ slideUpRef, ...of }: AnswersProps & { slideUpRef: Ref<SlideUpHandle> }) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={t('ticket.preferences')} height={0.5 * WINDOW_HEIGHT}>
      <Answers {...of} />
    </CustomSlideUp>
  );
}

function Answers({ answers: given, studentDynamicInfoId = 0 }: AnswersProps) {
  const known = useAppSelector(({ userDynamicInfo }) => userDynamicInfo.items[studentDynamicInfoId]?.answers);
  const { state, load } = useLoad(studentDynamicInfoId ? String(studentDynamicInfoId) : null, (cb) =>
    ZelProductActions.onGetUserDynamicInfoRequest({ studentDynamicInfoId }, cb),
  );
  const answers = given ?? known;
  if (!answers && state !== 'done') return <LoadStatus state={state} onRetry={load} />;
  return (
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
  );
}
