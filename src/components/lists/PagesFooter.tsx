import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { outcomeOf } from '#/core/requests/RequestError';
import type { Pages } from '#/core/usePages';

interface Props {
  pages: Pick<Pages<unknown>, 'refreshing' | 'loadingMore' | 'isOld' | 'isLast' | 'loadMore'> & { error: unknown };
  /** How many entries the list shows. */
  count: number;
  /** What stands under the last entry, once there was more than one page. */
  endText?: string;
  /** An entry more than this and there was a second page. */
  pageSize?: number;
}

/** Says under a list whether there is more of it. */
export function PagesFooter({ pages, count, endText, pageSize = 20 }: Props) {
  const { refreshing, loadingMore, error, isOld, isLast, loadMore } = pages;
  if (refreshing || loadingMore) return isLast ? null : <ActivityIndicator style={styles.footer} />;
  if (error) {
    // Of a refresh that failed the top of the list tells.
    return isOld || isLast ? null : (
      <View style={styles.footer}>
        <LoadFailed state={outcomeOf(error)} onRetry={loadMore} />
      </View>
    );
  }
  if (!endText || !isLast || count <= pageSize) return null;
  return (
    <CustomText textAlign="center" style={styles.footer}>
      {endText}
    </CustomText>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', padding: 15 } });
