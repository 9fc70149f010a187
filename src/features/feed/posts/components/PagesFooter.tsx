/*
 * Picks what stands under a paged list by testing in a fixed order: loading, error, empty, end.
 * The first match wins, so the empty text cannot show while a page is on its way or after a
 * failure.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import type { Pages } from '#/core/hooks';

interface Props {
  pages: Pick<Pages<unknown>, 'loading' | 'refreshing' | 'error' | 'isLast' | 'loadMore' | 'refresh'>;
  /** How many entries the list shows. */
  count: number;
  pageSize: number;
  endText: string;
  emptyText: string;
}

/** Says under a list whether there is more of it. */
export function PagesFooter({ pages, count, pageSize, endText, emptyText }: Props) {
  const { loading, refreshing, error, isLast, loadMore, refresh } = pages;
  // Once the last page is known, a refresh shows no spinner down here.
  if (loading || refreshing) return isLast ? null : <ActivityIndicator color="black" style={styles.footer} />;
  // After the last page there is nothing more to load, so a retry refreshes instead.
  if (error) {
    return (
      <View style={styles.footer}>
        <LoadFailed onRetry={isLast ? refresh : loadMore} />
      </View>
    );
  }
  if (count === 0) {
    return (
      <CustomText size="ultra" textAlign="center" style={styles.empty}>
        {emptyText}
      </CustomText>
    );
  }
  // A list that fits one page needs no end text: with a pageSize of 20, 20 entries show none and
  // 21 do.
  if (!isLast || count <= pageSize) return null;
  return (
    <CustomText textAlign="center" style={styles.footer}>
      {endText}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', padding: 15 },
  empty: { marginTop: 60 },
});
