/*
 * Gives three tiles that lead out of the app: to the course's own page, to a comparison and to the
 * application. The first and the last depend on the round, so they open a page at once when there
 * is a single round and otherwise a sheet to choose from. The comparison concerns the course as a
 * whole and needs no round. Every page opened directly from here goes through the same in-app
 * browser call.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { tightSize } from '#/components/buttons/tightSize';
import { AdmissionsPortalLogo } from '#/components/icons/AdmissionsPortalLogo';
import { CompareSiteLogo } from '#/components/icons/CompareSiteLogo';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useInAppBrowser } from '#/core/navigation/navigateTo';
import { url } from '#/core/requests/url';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';
import { type RoundLink, roundPage } from '../rounds';
import type { Id } from '../types';
import { SelectCourseRoundSlideUp } from './SelectCourseRoundSlideUp';

/** Where to read more of a course, compare it with others and apply for it. */
export function CourseLinks({ courseId, title = '' }: { courseId: Id; title?: string }) {
  const { t } = useTranslation();
  const { openBrowser } = useInAppBrowser();
  const slideUp = useRef<SlideUpHandle>(null);
  // Which kind of page the sheet's choice is for. The first value hardly matters, since it is set
  // before the sheet is presented.
  const [linkType, setLinkType] = useState<RoundLink>('UNIVERSITY');
  // The course must be in the store already; CourseProfileSection draws these links only for a
  // known course with rounds. The rounds themselves may still be missing, so they default to an
  // empty list.
  const {
    institution,
    compareLink,
    numberOfCourseEvents,
    courseEvents = [],
  } = useAppSelector(({ course }) => course.items[courseId]);

  /** Students apply from these pages, and sign in at the admissions portal for that. */
  const openPage = (page: string) => openBrowser({ url: page, forgetsVisitor: true });
  // Both checks are needed: the count comes with the course, but the round itself may not be
  // loaded yet. With a count of 1 and an empty list, the sheet is presented instead of building a
  // page from undefined.
  const openRound = (link: RoundLink) => {
    if (numberOfCourseEvents === 1 && courseEvents[0]) openPage(roundPage(courseEvents[0], link));
    else {
      // One sheet serves both kinds of link, so it has to be told which one was pressed before it
      // shows.
      setLinkType(link);
      slideUp.current?.present();
    }
  };
  // An empty link counts as none, because of || instead of ??. The fallback is a search for the
  // title on the comparison site, with the title put in through the url tag.
  const compare = () => openPage(compareLink || settings.courseComparisonOrigin + url`/jamfor-utbildning/?q=${title}`);

  return (
    <View style={styles.column}>
      <CustomText accessibilityRole="header" bold figmaSize={16}>
        {t('course.goTo')}
      </CustomText>
      <CustomText>{t('course.readCompareAndApply')}</CustomText>
      <View style={styles.row}>
        <Tile text={t('course.coursePage')} onPress={() => openRound('UNIVERSITY')}>
          <Avatar pictureUrl={institution?.smallImageUrl} size={25} />
        </Tile>
        <Tile text={t('course.compare')} onPress={compare}>
          <CompareSiteLogo size={25} />
        </Tile>
        <Tile text={t('course.apply')} onPress={() => openRound('ANTAGNING')}>
          <AdmissionsPortalLogo size={25} />
        </Tile>
      </View>
      <SelectCourseRoundSlideUp slideUpRef={slideUp} courseId={courseId} linkType={linkType} />
    </View>
  );
}

/**
 * Read out as one link by its text, whatever logo it holds. The text is kept to one line so that
 * the logos stay level across the tiles.
 */
const Tile = ({ text, onPress, children }: { text: string; onPress: () => void; children: ReactNode }) => (
  <Pressable
    accessibilityRole="link"
    accessibilityLabel={text}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && { opacity: 0.55 }]}
  >
    <CustomText fontSize={tightSize(16)} numberOfLines={1}>
      {text}
    </CustomText>
    {children}
  </Pressable>
);

/**
 * The tiles share the row equally through flex, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  column: { gap: 5 },
  row: { flexDirection: 'row', gap: 7, marginTop: 5 },
  tile: { flex: 1, alignItems: 'center', gap: 5, padding: 8, borderRadius: 12, backgroundColor: color.whiteShadeDark },
});
