import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { PageSection } from '#/components/containers/PageSection';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { isLost, useLoad } from '#/core/useLoad';
import { CourseActions } from '../actions';
import { CourseProfileSection } from '../components/CourseProfileSection';
import { DirectoryPage } from '../components/DirectoryPage';
import { RelatedCoursesSection } from '../components/RelatedCoursesSection';
import { ZelBuddiesCard } from '../components/ZelBuddiesCard';
import { ZelRatingCard } from '../rating/ZelRatingCard';

/** A course: its facts, what those who have taken it think, and who they are. */
export function CourseScreen({ route }: ScreenProps<'Course'>) {
  const { courseId, name, scrollToRate = false } = route.params;
  const dispatch = useAppDispatch();
  const course = useAppSelector((state) => state.course.items[courseId]);
  // Where it was opened from, the course may have gone by its name in the other language.
  useNameInHeader(name || course?.title);
  const isKnown = course?.hasRead !== undefined;
  // Only for verified students is it known whether they have taken it.
  const status = useAppSelector(({ user }) => user.current.studentStatus);
  const { state, load } = useLoad(
    `${courseId} ${status}`,
    (cb) => {
      dispatch(CourseActions.onGetCourseEventsRequest({ courseId }));
      return CourseActions.onGetCourseRequest({ courseId }, cb);
    },
    isKnown,
  );
  const scroller = useRef<ScrollView>(null);
  const ratingTop = useRef(0);

  useEffect(() => {
    if (!scrollToRate || !isKnown) return;
    // By then the cards above have their height.
    const timer = setTimeout(() => scroller.current?.scrollTo({ y: ratingTop.current }), 300);
    return () => clearTimeout(timer);
  }, [scrollToRate, isKnown]);

  if (isLost(state) || (!isKnown && state !== 'loading')) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  const picture = course?.randomMetadataImage;
  return (
    <DirectoryPage
      ref={scroller}
      pictureUrl={picture?.inspiration?.image?.medium}
      caption={picture?.wikilinkDisplayName}
      subCaption={picture?.tagline}
      refreshing={isKnown && state === 'loading'}
      onRefresh={load}
    >
      <PageSection
        onLayout={({ nativeEvent: { layout } }) => {
          ratingTop.current = layout.y + layout.height;
        }}
      >
        <CourseProfileSection courseId={courseId} title={name} />
      </PageSection>
      {/* The cover and the facts would push them down. */}
      {isKnown && (
        <>
          <PageSection>
            <ZelRatingCard key={courseId} courseId={courseId} />
          </PageSection>
          <PageSection>
            <ZelBuddiesCard courseId={courseId} />
          </PageSection>
          <PageSection>
            <RelatedCoursesSection courseId={courseId} />
          </PageSection>
        </>
      )}
    </DirectoryPage>
  );
}
