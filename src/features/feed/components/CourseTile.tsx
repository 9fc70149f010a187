/*
 * Draws a course as a white tile with one large button beneath it. Three ways lead on from here:
 * the heading opens the course, the institution opens its university, and the button opens the
 * course again with buttonOpens added to the route, so that the page can go to the part in
 * question. What the button says, and what else stands in the tile, is left to the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color, constant, shadow } from '#/components/theme';
import { type RouteParams, useAppNavigation } from '#/core/navigation/routes';
import { pickText, useTranslation } from '#/i18n';
import type { CourseSuggestion } from '../types';

interface Props {
  course: CourseSuggestion;
  /**
   * Set on the outer column, so tile and button are equally wide.
   */
  width: number;
  buttonText: string;
  buttonIcon: ReactNode;
  /** Where on the course's page the button leads. */
  buttonOpens: Pick<RouteParams['Course'], 'scrollToRate' | 'scrollToQuestion'>;
  /**
   * Placed inside the tile, below the institution and above the button.
   */
  children?: ReactNode;
}

/** A course with something to do about it. */
export function CourseTile({ course, width, buttonText, buttonIcon, buttonOpens, children }: Props) {
  const navigation = useAppNavigation();
  const { language } = useTranslation();
  const { id, titleSv, titleEn, courseCode, institution } = course;
  // Picked once for the language in use, and serves both as the heading and as the name that the
  // course page is opened with.
  const name = pickText(language, titleSv, titleEn);
  return (
    <View style={[styles.column, { width }]}>
      <View style={[styles.tile, shadow.medium]}>
        <Pressable accessibilityRole="button" onPress={() => navigation.push('Course', { courseId: id, name })}>
          <CustomText bold size="large" textAlign="center">
            {name}
          </CustomText>
          {Boolean(courseCode) && <CustomText textAlign="center">({courseCode})</CustomText>}
        </Pressable>
        {institution && (
          <Pressable
            accessibilityRole="button"
            onPress={() =>
              navigation.push('University', { universityId: institution.id, name: institution.institutionName })
            }
            style={styles.institution}
          >
            <Avatar pictureUrl={institution.smallImageUrl} size={70} />
            <CustomText textAlign="center">{institution.institutionName}</CustomText>
          </Pressable>
        )}
        {children}
      </View>
      <BasicButton
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={buttonText}
        icon={buttonIcon}
        onPress={() => navigation.push('Course', { courseId: id, name, ...buttonOpens })}
      />
    </View>
  );
}

/**
 * If the column is stretched beyond its content, flexGrow lets the tile take up the spare height
 * and the button stays at the lower edge.
 */
const styles = StyleSheet.create({
  column: { gap: 10, justifyContent: 'space-between' },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 12,
    borderRadius: constant.BUTTON_HEIGHTS.medium / 2,
    backgroundColor: color.white,
  },
  institution: { alignItems: 'center', gap: 5 },
});
