import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { usePages } from '#/core/hooks';
import { navigateToUser } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { LikeActions } from '../../actions';
import { LoadStatus } from '../components/LoadStatus';
import { PagesFooter } from '../components/PagesFooter';

const PAGE_SIZE = 20;

/** Who likes something. */
export function LikeScreen({ route }: ScreenProps<'Like'>) {
  const { entityType, entityId } = route.params;
  const likes = usePages(LikeActions.onGetLikeRequest, { entityType, entityId, size: PAGE_SIZE });
  const { items, error, loading, refreshing, refresh, loadMore } = likes;

  if (items.length === 0 && (loading || error)) {
    return (
      <ScreenContainer style={styles.screen}>
        <LoadStatus failed={!loading} onRetry={refresh} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer style={styles.screen}>
      <FlatList
        data={items}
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
        ItemSeparatorComponent={() => <View style={styles.separator} />}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        onEndReachedThreshold={0.1}
        onEndReached={error ? undefined : loadMore}
        ListFooterComponent={
          <PagesFooter
            pages={likes}
            count={items.length}
            pageSize={PAGE_SIZE}
            endText="Inga fler likes"
            emptyText="Inga likes än"
          />
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  name: { flex: 1 },
  separator: { height: 1, backgroundColor: color.slateLight },
});
