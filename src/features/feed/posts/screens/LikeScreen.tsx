import { Pressable, StyleSheet } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { LikeActions } from '../../actions';

const PAGE_SIZE = 20;

/** Who likes something. */
export function LikeScreen({ route }: ScreenProps<'Like'>) {
  const { entityType, entityId } = route.params;
  const { t } = useTranslation();
  const likes = usePages(LikeActions.onGetLikeRequest, { entityType, entityId, size: PAGE_SIZE });
  return (
    <ScreenContainer style={styles.screen}>
      <PagedList
        pages={likes}
        keyExtractor={({ likeId }) => String(likeId)}
        renderItem={({ item: { student } }) =>
          student ? (
            <Pressable accessibilityRole="button" onPress={() => navigateToUser(student)} style={styles.row}>
              <Avatar pictureUrl={student.pictureUrl} size={50} />
              <CustomText bold style={styles.name}>
                {student.fullName}
              </CustomText>
            </Pressable>
          ) : null
        }
        separator
        pageSize={PAGE_SIZE}
        empty={t('feed.noLikes')}
        endText={t('feed.noMoreLikes')}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  name: { flex: 1 },
});
