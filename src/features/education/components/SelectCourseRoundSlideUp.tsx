/*
 * Lets a student choose a round of a course in a sheet and read that round's web page in the same
 * sheet. One piece of state, the page's address, drives everything: null shows the list at a low
 * height, and an address shows the web page at nearly full height. RoundList reads the rounds from
 * the store and loads them if they are missing, then hands the chosen one up. The parent turns it
 * into an address with roundPage. Going back, or opening the sheet again, sets the address to null
 * and so returns to the list.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowInsets } from '#/components/containers/windowInsets';
import { NavigationHeader } from '#/components/sheets/NavigationHeader';
import { Sheet } from '#/components/sheets/Sheet';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { AddressBar } from '#/components/text/AddressBar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { WebView } from '#/platform/pages/WebView';
import { CourseActions } from '../actions';
import { isOpenForApplication, periodOf, type RoundLink, roundPage } from '../rounds';
import type { CourseEventDTO, Id } from '../types';
import { FactLine } from './FactLine';

/**
 * The height while the list is shown, 480 in a window 800 high. With a page open the sheet takes
 * the window less the top inset instead.
 */
const LOW = 0.6 * WINDOW_HEIGHT;

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  /**
   * The course must already be in the store, because RoundList takes its title from there without
   * a check.
   */
  courseId: Id;
  /**
   * Handed to roundPage together with the chosen round, to settle which address is opened.
   */
  linkType: RoundLink;
}

/** The student picks a round of the course and reads its page without leaving the course. */
export function SelectCourseRoundSlideUp({ slideUpRef, courseId, linkType }: Props) {
  const { t } = useTranslation();
  const { top } = useWindowInsets();
  // Null means that the list is on show. It is reset when the sheet opens and not when it closes,
  // so every opening starts at the list.
  const [page, setPage] = useState<string | null>(null);
  return (
    <Sheet
      slideUpRef={slideUpRef}
      height={page ? WINDOW_HEIGHT - top : LOW}
      label={t('course.courseRounds')}
      onOpen={() => setPage(null)}
    >
      {/* It stays where it was scrolled to. */}
      <View style={[styles.list, page !== null && styles.covered]}>
        <RoundList courseId={courseId} onSelect={(round) => setPage(roundPage(round, linkType))} />
      </View>
      {page && <RoundPage url={page} goBack={() => setPage(null)} />}
    </Sheet>
  );
}

/**
 * Stays mounted behind an open page, hidden by display none. Unmounting it would lose the scroll
 * position.
 */
function RoundList({ courseId, onSelect }: { courseId: Id; onSelect: (round: CourseEventDTO) => void }) {
  const { t } = useTranslation();
  // Added to the last row's padding so that it can be scrolled clear of the bottom edge: an inset
  // of 34 gives 49.
  const { bottom } = useSafeAreaInsets();
  // Title and rounds come from the same stored course. The rounds are undefined until they have
  // been loaded, which differs from an empty list.
  const { title, courseEvents } = useAppSelector(({ course }) => course.items[courseId]);
  // The key is null once rounds are stored, and 'rounds' while they are missing. An empty list
  // counts as stored: it leaves the key null, and the list then shows no load status. The status
  // and its retry appear only while the rounds are undefined.
  const { state, load } = useLoad(courseEvents ? null : 'rounds', (cb) =>
    CourseActions.onGetCourseEventsRequest({ courseId }, cb),
  );
  return (
    <>
      <FlatList
        data={courseEvents}
        keyExtractor={({ courseEventId }) => String(courseEventId)}
        renderItem={({ item }) => <RoundRow round={item} onPress={() => onSelect(item)} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom + 15 }]}
        ListHeaderComponent={
          <CustomText accessibilityRole="header" bold figmaSize={18} textAlign="center" style={styles.heading}>
            {t('course.courseRounds')}
          </CustomText>
        }
        ListEmptyComponent={courseEvents ? null : <LoadStatus state={state} onRetry={load} />}
      />
      <NavigationHeader
        backgroundColor={color.blueGreenLightTransparent}
        style={styles.header}
        centerItem={
          <CustomText bold figmaSize={12} numberOfLines={2} textAlign="center">
            {title}
          </CustomText>
        }
      />
    </>
  );
}

/**
 * The whole row is one press area. Its fact lines keep their labels even where the round lacks a
 * value, so all rows have the same build.
 */
function RoundRow({ round, onPress }: { round: CourseEventDTO; onPress: () => void }) {
  const { t, language } = useTranslation();
  // Decides the icon, its colour and the text together, so the three cannot disagree.
  const isOpen = isOpenForApplication(round);
  // Shared by the icons of three different families, to keep them alike in size and colour.
  const ink = { size: 18, color: color.slateDark } as const;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: color.slateLight }]}
    >
      <View style={styles.top}>
        <CustomText bold figmaSize={13} style={styles.term}>
          {round.admissionRound}
        </CustomText>
        <Ionicons
          name={isOpen ? 'checkmark-circle' : 'close-circle'}
          size={18}
          color={isOpen ? color.green : color.red}
        />
        <CustomText figmaSize={9}>{t(isOpen ? 'course.applicationOpen' : 'course.applicationClosed')}</CustomText>
      </View>
      <FactLine
        figmaSize={10}
        icon={<MaterialIcons name="date-range" {...ink} />}
        label={t('course.coursePeriod')}
        value={periodOf(round, language)}
      />
      <FactLine
        figmaSize={10}
        icon={<MaterialCommunityIcons name="clock-time-eight" {...ink} />}
        label={t('course.studyTime')}
        value={round.timeOfStudy}
      />
      <FactLine
        figmaSize={10}
        icon={<FontAwesome name="location-arrow" {...ink} />}
        label={t('course.studyType')}
        value={t(round.distance ? 'course.studyTypeDistance' : 'course.studyTypeOnsite')}
      />
      <FactLine
        figmaSize={10}
        icon={<MaterialIcons name="location-on" {...ink} />}
        label={t('course.location')}
        value={round.studyPlace}
      />
    </Pressable>
  );
}

/**
 * Mounted only while an address is set, so its state begins anew with each round that is opened.
 */
function RoundPage({ url, goBack }: { url: string; goBack: () => void }) {
  // Starts as the round's own address and follows whatever the web view reports at the end of a
  // load, so the bar shows where the student has got to. The web view keeps the original url as
  // its source, so a change here does not navigate. If an empty address is reported, the bar falls
  // back to url.
  const [address, setAddress] = useState(url);
  return (
    <>
      <NavigationHeader bottomBorder onPressLeft={goBack} centerItem={<AddressBar address={address || url} />} />
      {/* Students apply on these pages, and sign in for that. */}
      <WebView url={url} forgetsVisitor onLoadEnd={setAddress} />
    </>
  );
}

/**
 * The header lies over the list, and the rows' top padding of 60 keeps the heading from starting
 * beneath it. Change the two together if the header's height changes.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.blueGreenLight },
  covered: { display: 'none' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  heading: { marginBottom: 15 },
  rows: { gap: 10, paddingTop: 60, paddingHorizontal: 15 },
  row: { padding: 15, borderRadius: 12, backgroundColor: color.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 5 },
  term: { flex: 1 },
});
