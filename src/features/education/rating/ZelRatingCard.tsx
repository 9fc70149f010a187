import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { Shimmer } from '#/components/status/Shimmer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { RATING_MODEL } from '#/core/constants';
import { keepDraft, useDraft } from '#/core/drafts';
import { useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { verificationStatus } from '#/features/auth/verification/verificationStatus';
import { useTour } from '#/features/profile/useTour';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { CourseActions, UniversityActions } from '../actions';
import type { Id, Rated, Scores } from '../types';
import { CriterionTiles } from './CriterionTiles';
import { RatingForm } from './RatingForm';
import { RatingResults } from './RatingResults';
import { RatingTourCard } from './RatingTourCard';
import { ratingsOf } from './ratings';

const EMPTY = { scores: {} as Scores, comment: '' };

interface Props {
  /** One of the two. */
  courseId?: Id;
  universityId?: Id;
}

/** Lets those who were there rate a course or a university, and shows everybody else what they think. */
export function ZelRatingCard({ courseId, universityId }: Props) {
  const { t } = useTranslation();
  const type = courseId ? 'course' : 'institution';
  const record = useAppSelector(({ course, university }): Rated | undefined =>
    courseId ? course.items[courseId] : university.items[universityId ?? ''],
  );
  const isVerified = useAppSelector(({ user }) => verificationStatus(user.current.studentStatus) !== 'none');
  const getVerified = useRef<SlideUpHandle>(null);
  const tour = useTour(`${type}-rating`);
  const ownId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const place = `${ownId} ${type} ${courseId ?? universityId}`;
  // It outlasts the form, which comes back when the service refuses the rating.
  const { scores, comment } = useDraft(place, EMPTY);
  const [rate, loading] = useSend(
    courseId ? CourseActions.onRateCourseRequest : UniversityActions.onRateUniversityRequest,
  );

  const submit = () => {
    if (!RATING_MODEL[type].every(({ id }) => scores[id])) {
      showAlert(t('university.zelRating.errorMessage'));
      return;
    }
    const target = courseId
      ? { course: { courseId: Number(courseId) } }
      : { institution: { institutionId: Number(universityId) } };
    rate({ ...target, extraInfo: comment, ...scores });
  };

  if (!tour.isTaken) return <RatingTourCard type={type} />;
  return (
    <CardWithHeader type="zelRating">
      <View style={styles.column}>
        {record?.hasRead === undefined ? (
          <Shimmer>
            <CriterionTiles type={type} drawTile={() => <View style={styles.shape} />} />
          </Shimmer>
        ) : !isVerified || (record.hasRead && !record.hasRated) ? (
          <RatingForm
            type={type}
            scores={scores}
            setScores={(changed) => keepDraft(place, { scores: changed, comment })}
            comment={comment}
            setComment={(changed) => keepDraft(place, { scores, comment: changed })}
            loading={loading}
            onSubmit={submit}
            onGetVerified={isVerified ? undefined : () => getVerified.current?.present()}
          />
        ) : ratingsOf(type, record).count === 0 ? (
          <CustomText size="gigantic" textAlign="center" style={styles.none}>
            {t('university.zelRating.noRatings')}
          </CustomText>
        ) : (
          <RatingResults type={type} record={record} />
        )}
      </View>
      {/* Not in the lock that it opens: its last page says that it worked. */}
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="RATING" />
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  shape: { flex: 1, backgroundColor: color.slateLight },
  none: { paddingVertical: 30 },
});
