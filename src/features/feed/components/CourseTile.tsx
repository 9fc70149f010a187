import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color, constant, shadow } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import type { CourseSuggestion } from '../types';

interface Props {
  course: CourseSuggestion;
  width: number;
  buttonText: string;
  buttonIcon: ReactNode;
  onPressButton: () => void;
  children?: ReactNode;
}

/** A course with something to do about it. */
export function CourseTile({ course, width, buttonText, buttonIcon, onPressButton, children }: Props) {
  const navigation = useAppNavigation();
  const { id, titleSv, courseCode, institution } = course;
  return (
    <View style={[styles.column, { width }]}>
      <View style={[styles.tile, shadow.medium]}>
        <Pressable
          accessibilityRole="button"
          onPress={() => navigation.push('Course', { courseId: id, name: titleSv })}
        >
          <CustomText bold size="large" textAlign="center">
            {titleSv}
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
        onPress={onPressButton}
      />
    </View>
  );
}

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
