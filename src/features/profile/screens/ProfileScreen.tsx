import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadFailed } from '#/components/status/LoadFailed';
import { constant } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { currentUserSelector, userSelector } from '#/core/selectors';
import { UserActions } from '../actions';
import { ProfileHeader } from '../components/ProfileHeader';
import { ZelBoards } from '../components/ZelBoards';
import { ZelCourses } from '../components/ZelCourses';
import { ZelHobbies } from '../components/ZelHobbies';
import { ZelPortfolio } from '../components/ZelPortfolio';
import { ZelProfile } from '../components/ZelProfile';
import { ZelTraits } from '../components/ZelTraits';

type Section = 'boards' | 'portfolio' | 'traits';

/** One student's page: the own one, or that of somebody met in a list, a post or a chat. */
export function ProfileScreen({ route, navigation }: ScreenProps<'Profile'>) {
  const { userId, scrollToTraits = false, scrollToPortfolio = false } = route.params ?? {};
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  const isCurrentUser = userId === undefined || String(userId) === String(ownId);
  const student = useAppSelector((state) => (isCurrentUser ? currentUserSelector(state) : userSelector(state, userId)));
  const [request, setRequest] = useState<'busy' | 'failed' | 'done'>('busy');
  const scroller = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<Section, number>>>({});
  // A link to a section counts once: afterwards the person scrolls.
  const wanted = useRef<Section | null>(scrollToTraits ? 'traits' : scrollToPortfolio ? 'portfolio' : null);

  const load = () => {
    setRequest('busy');
    // An answer without a student in it leaves nothing to show either.
    const done = (_: unknown, answer?: { id?: number }) => setRequest(answer?.id ? 'done' : 'failed');
    dispatch(
      isCurrentUser
        ? UserActions.onGetCurrentUserRequest({}, done)
        : UserActions.onGetUserRequest({ userId: userId as number }, done),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each student
  useEffect(load, [userId]);

  useEffect(() => {
    if (!isFocused) return;
    return emitter.on('scrollToTop', () => scroller.current?.scrollTo({ y: 0 }));
  }, [isFocused]);

  const scrollTo = (section: Section) => scroller.current?.scrollTo({ y: tops.current[section] ?? 0 });
  const measure = (section: Section) => (event: { nativeEvent: { layout: { y: number } } }) => {
    tops.current[section] = event.nativeEvent.layout.y;
    if (wanted.current !== section) return;
    wanted.current = null;
    setTimeout(() => scrollTo(section), 300);
  };

  if (!student.id) {
    return (
      <ScreenContainer loading={request !== 'failed'}>
        <View style={styles.failed}>
          <LoadFailed onRetry={load} />
        </View>
      </ScreenContainer>
    );
  }

  const section = { isCurrentUser, userObject: student, navigation };
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding} style={styles.screen}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl tintColor="black" refreshing={request === 'busy'} onRefresh={load} />}
      >
        <ErrorBoundary>
          <ProfileHeader {...section} />
        </ErrorBoundary>
        <View style={styles.sections}>
          <ErrorBoundary>
            <ZelProfile {...section} scrollToBoards={() => scrollTo('boards')} />
          </ErrorBoundary>
        </View>
        <View style={styles.sections} onLayout={measure('boards')}>
          <ErrorBoundary>
            <ZelBoards {...section} />
          </ErrorBoundary>
        </View>
        <View style={styles.sections}>
          <ErrorBoundary>
            <ZelCourses {...section} />
          </ErrorBoundary>
        </View>
        <View style={styles.sections} onLayout={measure('portfolio')}>
          <ErrorBoundary>
            <ZelPortfolio {...section} />
          </ErrorBoundary>
        </View>
        <View style={styles.sections}>
          <ErrorBoundary>
            <ZelHobbies {...section} />
          </ErrorBoundary>
        </View>
        <View style={styles.sections} onLayout={measure('traits')}>
          <ErrorBoundary>
            <ZelTraits {...section} />
          </ErrorBoundary>
        </View>
        <View style={{ height: addedPadding }} />
      </ScrollView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch' },
  failed: { flex: 1, justifyContent: 'center' },
  sections: { marginHorizontal: constant.SCREEN_PADDING },
});
