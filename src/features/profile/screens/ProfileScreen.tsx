/*
 * Loads one student's record and lays out the sections of the profile in a single scrolling page.
 * The record is read from the store, while useLoad runs the request that fetches it; as long as it
 * has no id, LoadStatus takes the place of the page. Three sections report where they begin once
 * they are laid out. Those positions are kept in a ref and serve both the jump that the route asks
 * for and the one that ZelProfile can start.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageSection } from '#/components/containers/PageSection';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadStatus } from '#/components/status/LoadStatus';
import { emitter } from '#/core/emitter';
import { useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { currentUserSelector, userSelector } from '#/core/selectors';
import { isLost, useLoad } from '#/core/useLoad';
import { UserActions } from '../actions';
import { ProfileHeader } from '../components/ProfileHeader';
import { ZelBoards } from '../components/ZelBoards';
import { ZelCourses } from '../components/ZelCourses';
import { ZelHobbies } from '../components/ZelHobbies';
import { ZelPortfolio } from '../components/ZelPortfolio';
import { ZelProfile } from '../components/ZelProfile';
import { ZelTraits } from '../traits/ZelTraits';

/**
 * Each of these needs an `onLayout` from `measure` below, or its position stays unknown.
 */
type SectionName = 'boards' | 'portfolio' | 'traits';

/** One student's page: the own one, or that of somebody met in a list, a post or a chat. */
export function ProfileScreen({ route, navigation }: ScreenProps<'Profile'>) {
  // If both flags are set, the traits win. They are read into a ref on the first render only, so
  // flags in later params cause no jump.
  const { userId, scrollToTraits = false, scrollToPortfolio = false } = route.params ?? {};
  const isFocused = useIsFocused();
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  // Compared as text, so that 7 and '7' are the same student. Without a userId the page is the own
  // one.
  const isCurrentUser = userId === undefined || String(userId) === String(ownId);
  const student = useAppSelector((state) => (isCurrentUser ? currentUserSelector(state) : userSelector(state, userId)));
  // The cast holds because a missing userId makes `isCurrentUser` true, so the second request
  // never runs without an id.
  const { state, load } = useLoad(
    String(userId),
    (cb) =>
      isCurrentUser
        ? UserActions.onGetCurrentUserRequest({}, cb)
        : UserActions.onGetUserRequest({ userId: userId as number }, cb),
    Boolean(student.id),
  );
  useNameInHeader(student.fullName);
  // What lies below the first screenful follows once that stands.
  const showsRest = useDeferredValue(true, false);
  const scroller = useRef<ScrollView>(null);
  // Kept in a ref because a new position needs no new render.
  const tops = useRef<Partial<Record<SectionName, number>>>({});
  // A link to a section counts once: afterwards the person scrolls.
  const wanted = useRef<SectionName | null>(scrollToTraits ? 'traits' : scrollToPortfolio ? 'portfolio' : null);

  useEffect(() => {
    // A screen under another one in the stack stays mounted, so only the focused one listens. What
    // `emitter.on` returns serves as the effect's cleanup.
    if (!isFocused) return;
    return emitter.on('scrollToTop', () => scroller.current?.scrollTo({ y: 0 }));
  }, [isFocused]);

  // A section that hasn't been measured yet counts as 0, which scrolls to the top.
  const scrollTo = (section: SectionName) => scroller.current?.scrollTo({ y: tops.current[section] ?? 0 });
  const measure = (section: SectionName) => (event: { nativeEvent: { layout: { y: number } } }) => {
    tops.current[section] = event.nativeEvent.layout.y;
    if (wanted.current !== section) return;
    // Cleared before the timer starts, so that a second layout of the same section doesn't scroll
    // again.
    wanted.current = null;
    // Sections above may still grow and push this one down. The position is looked up when the
    // timer fires: if it moved from 900 to 1100 meanwhile, the page goes to 1100.
    setTimeout(() => scrollTo(section), 300);
  };

  // The hooks all stand above this return, since React needs the same ones in the same order on
  // each render.
  if (!student.id || isLost(state)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }

  const section = { isCurrentUser, userObject: student, navigation };
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding} style={styles.screen}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl tintColor="black" refreshing={state === 'loading'} onRefresh={load} />}
      >
        <ErrorBoundary>
          <ProfileHeader {...section} />
        </ErrorBoundary>
        <PageSection>
          <ZelProfile {...section} scrollToBoards={() => scrollTo('boards')} />
        </PageSection>
        {showsRest && (
          <>
            <PageSection onLayout={measure('boards')}>
              <ZelBoards {...section} />
            </PageSection>
            <PageSection>
              <ZelCourses {...section} />
            </PageSection>
            <PageSection onLayout={measure('portfolio')}>
              <ZelPortfolio {...section} />
            </PageSection>
            <PageSection>
              <ZelHobbies {...section} />
            </PageSection>
            <PageSection onLayout={measure('traits')}>
              <ZelTraits {...section} />
            </PageSection>
          </>
        )}
        <View style={{ height: addedPadding }} />
      </ScrollView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch' },
});
