/*
 * Shows the entry requirements of a course in a sheet that covers part of the screen. The parent
 * opens it through slideUpRef; the text is read from the store by the course's id. The text
 * scrolls, while a bar with the course's title stays at the top.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationHeader } from '#/components/sheets/NavigationHeader';
import { Sheet } from '#/components/sheets/Sheet';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';

/** What a student needs to have read before. */
export function CourseRequirementsSlideUp({ slideUpRef, courseId }: { slideUpRef: Ref<SlideUpHandle>; courseId: Id }) {
  const { t } = useTranslation();
  // Added to the bottom padding of the scrolled text, so its last lines can be moved clear of the
  // system's bar: an inset of 34 gives 34 + 15 = 49.
  const { bottom } = useSafeAreaInsets();
  // May be undefined, in which case the sheet has its heading but no text or title.
  const course = useAppSelector((state) => state.course.items[courseId]);
  // Takes 60% of the window, so 480 of a height of 800. The header comes after the scroll view
  // because later siblings are drawn on top, and the text is to pass beneath it.
  return (
    <Sheet slideUpRef={slideUpRef} height={0.6 * WINDOW_HEIGHT} label={t('course.courseRequirements')}>
      <SheetDisc bottom={100} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.text, { paddingBottom: bottom + 15 }]}
      >
        <CustomText accessibilityRole="header" bold figmaSize={18} textAlign="center">
          {t('course.courseRequirements')}
        </CustomText>
        <CustomText figmaSize={13} textAlign="center">
          {course?.elegibilityDescription}
        </CustomText>
      </ScrollView>
      <NavigationHeader
        backgroundColor={color.blueGreenLightTransparent}
        style={styles.header}
        centerItem={
          <CustomText bold figmaSize={12} numberOfLines={2} textAlign="center">
            {course?.title}
          </CustomText>
        }
      />
    </Sheet>
  );
}

/**
 * The two belong together: the header floats over the scroll view with a height of 50, and the top
 * padding of 60 lets the heading start 10 below it. A taller header needs more padding, or it
 * covers the heading.
 */
const styles = StyleSheet.create({
  text: { gap: 25, paddingTop: 60, paddingHorizontal: 15 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: 50 },
});
