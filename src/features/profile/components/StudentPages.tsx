/*
 * Draws students from a paged source as rows and owns one verification sheet that the rows share.
 * The caller supplies the pages and a way to read an id from an item, and a row is drawn from that
 * id alone. When a row asks for verification, the call goes through the `getVerified` ref to the
 * sheet beside the list.
 */
import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import type { Pages } from '#/core/usePages';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { useTranslation } from '#/i18n';
import { BuddyListItem } from './BuddyListItem';

interface Props<Item> {
  pages: Pages<Item>;
  pageSize: number;
  /**
   * The result is both the list key and the id a row is drawn from, so it must be unique within
   * the list.
   */
  idOf: (item: Item) => number;
  /**
   * Shown only while there is at least one item; an empty list leaves it out.
   */
  header?: ReactElement;
}

/** A screen full of students that come in pages. */
export function StudentPages<Item>({ pages, pageSize, idOf, header }: Props<Item>) {
  const { t } = useTranslation();
  // `addedPadding` becomes the height of the list's footer, so that room scrolls with the rows.
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  const getVerified = useRef<SlideUpHandle>(null);
  return (
    <ScreenContainer bottomPadding={useScreenPadding} paddingHorizontal={0} style={styles.screen}>
      <PagedList
        pages={pages}
        pageSize={pageSize}
        keyExtractor={(item) => String(idOf(item))}
        renderItem={({ item }) => (
          <BuddyListItem vertical id={idOf(item)} onGetVerified={() => getVerified.current?.present()} />
        )}
        separator
        header={pages.items.length > 0 ? header : undefined}
        footer={<View style={{ height: addedPadding }} />}
        empty={t('shell.nobodyHere')}
        endText={t('profile.students.end')}
      />
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: color.white } });
