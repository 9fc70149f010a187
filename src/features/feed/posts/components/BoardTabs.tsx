/*
 * Shows a set of boards as tabs, or the state of their loading while there is nothing fit to show.
 * The board on show is remembered by its id, and its place among the tabs is worked out anew at
 * each drawing, so it stays in view when boards are added or change order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { TopTabView } from '#/components/containers/TopTabView';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { isLost, type LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { type Board, CollectionGridScene } from './CollectionGridScene';

interface Props {
  boards: Board[];
  /** The board to open with; without it the first. */
  initialCollectionId?: number | string;
  /**
   * Matters even when boards are at hand: a lost load hides them behind the retry.
   */
  state: LoadState;
  onRetry: () => void;
  companyGallary?: boolean;
}

/** Boards side by side, each under its own tab. */
export function BoardTabs({ boards, initialCollectionId, state, onRetry, companyGallary = false }: Props) {
  const { t } = useTranslation();
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  // The initial id counts only at the first drawing; after that the tabs decide.
  const [shownId, setShownId] = useState(initialCollectionId);
  // Compared as text, so that "7" from a link finds board 7.
  const position = boards.findIndex(({ id }) => String(id) === String(shownId));
  // An id that is not found gives -1, which becomes 0, the first tab.
  const index = Math.max(0, position);
  // While loading, a board not found may still come. Waiting avoids opening the first one and then
  // jumping to another.
  const isWaiting = position < 0 && state === 'loading';

  // The empty text appears only once loading is done; otherwise the status is shown.
  if (boards.length === 0 || isWaiting || isLost(state)) {
    return (
      <ScreenContainer>
        {state === 'done' ? (
          <CustomText bold size="huge" textAlign="center" color={color.monochrome} style={styles.empty}>
            {t(companyGallary ? 'feed.emptyFactor' : 'feed.emptyBoard')}
          </CustomText>
        ) : (
          <LoadStatus state={state} onRetry={onRetry} />
        )}
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding}>
      <View style={styles.tabs}>
        <TopTabView
          navigationState={{ index, routes: boards.map(({ id, title = '' }) => ({ key: String(id), title })) }}
          onIndexChange={(next) => setShownId(boards[next]?.id)}
          renderScene={({ route }) => {
            // Route keys are text, so the id is turned into text here too. A board that is gone
            // draws nothing.
            const board = boards.find(({ id }) => String(id) === route.key);
            return (
              board && (
                <CollectionGridScene
                  collection={board}
                  companyGallary={companyGallary}
                  footer={<View style={{ height: addedPadding }} />}
                />
              )
            );
          }}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1, width: WINDOW_WIDTH }, empty: { marginTop: 30 } });
