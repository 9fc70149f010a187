/*
 * Draws a button that pushes the `UpdateCourses` route with the current user's full name, which it
 * reads from the store. It sends no request itself.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';

interface Props {
  /**
   * Becomes the button's `alignSelf`, so it places the button across a parent that lays out in a
   * column; `ZelCourses` asks for the centre.
   */
  align?: 'flex-start' | 'center' | 'flex-end';
}

/** Fetches the newest courses from the admissions portal. */
export function UpdateCoursesButton({ align = 'flex-start' }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const name = useAppSelector((state) => state.user.current.fullName);
  return (
    <BasicButton
      style={{ alignSelf: align }}
      buttonColor={color.azureBlue}
      textColor={color.white}
      text={t('userProfile.zelCourses.updateCoursesButtonText')}
      icon={<MaterialIcons name="refresh" size={20} color={color.white} />}
      onPress={() => navigation.push('UpdateCourses', { name })}
    />
  );
}
