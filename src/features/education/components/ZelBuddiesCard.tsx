/*
 * Shows the students connected with a course or a university, and a way to the full list when
 * there may be more. The store holds only their ids, which are passed on to BuddyList. One id prop
 * decides both the slice that is read and the title.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';

/** The service names no more students than this: there may be others. */
const MOST_NAMED = 20;

/**
 * Both are optional for the type checker, so nothing stops a caller from giving two; courseId then
 * wins.
 */
interface Props {
  /** One of the two. */
  courseId?: Id;
  /**
   * Read only when courseId is absent.
   */
  universityId?: Id;
}

/** Who has taken a course, or studied at a university. */
export function ZelBuddiesCard({ courseId, universityId }: Props) {
  const { t } = useTranslation();
  // The SeeAll page is given both ids as they came in, so the one that was not set arrives as
  // undefined.
  const navigation = useAppNavigation();
  // The optional access covers a course or university that is not stored yet.
  const studentIds = useAppSelector(
    ({ course, university }) =>
      (courseId ? course.items[courseId] : university.items[universityId ?? ''])?.relatedStudents,
  );
  // No card at all for a missing or an empty list, so its title never stands above nothing.
  if (!studentIds?.length) return null;
  return (
    <CardWithHeader type="zelBuddies" coins>
      <CustomText>{t(courseId ? 'course.zelBuddies.title' : 'university.zelBuddies.title')}</CustomText>
      <CardBodyContainerFullWidth>
        <BuddyList
          studentIdList={studentIds}
          pictureSize={140}
          footer={
            studentIds.length === MOST_NAMED ? (
              <View style={styles.more}>
                <BasicButton
                  text={t('general.actions.seeMore')}
                  iconRight={<MaterialIcons name="chevron-right" size={22} color={color.gray} />}
                  onPress={() => navigation.push('SeeAll', { courseId, universityId })}
                />
              </View>
            ) : undefined
          }
        />
      </CardBodyContainerFullWidth>
    </CardWithHeader>
  );
}

/**
 * Centres the button within the list's footer. The footer exists only at exactly 20 ids: with 19
 * the list is taken to be complete.
 */
const styles = StyleSheet.create({ more: { flex: 1, justifyContent: 'center', paddingHorizontal: 15 } });
