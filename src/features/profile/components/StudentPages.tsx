import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { Pages } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { BuddyList } from './BuddyList';

interface Props<Item> {
  pages: Pages<Item>;
  idOf: (item: Item) => number;
  header?: ReactElement;
}

/** A screen full of students that come in pages. */
export function StudentPages<Item>({ pages, idOf, header }: Props<Item>) {
  const { t } = useTranslation();
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  return (
    <ScreenContainer
      loading={pages.loading}
      bottomPadding={useScreenPadding}
      paddingHorizontal={0}
      style={styles.screen}
    >
      {pages.items.length === 0 ? (
        <View style={styles.message}>
          {pages.error ? (
            <LoadFailed onRetry={pages.refresh} />
          ) : (
            <CustomText textAlign="center">{t('shell.nobodyHere')}</CustomText>
          )}
        </View>
      ) : (
        <BuddyList
          vertical
          studentIdList={pages.items.map(idOf)}
          header={header}
          onEndReached={pages.error ? undefined : pages.loadMore}
          footer={
            <View style={{ paddingBottom: addedPadding }}>
              {pages.refreshing && <ActivityIndicator style={styles.more} />}
              {pages.error && !pages.refreshing && <LoadFailed onRetry={pages.loadMore} />}
            </View>
          }
        />
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch', backgroundColor: color.white },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  more: { margin: 15 },
});
