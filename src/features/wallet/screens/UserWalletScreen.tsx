/*
 * Draws the payment cards as the header of one scrolling list and the transactions as its rows.
 * The two load apart, the cards through `useLoad` and the transactions page by page through
 * `usePages`, so trouble with the cards shows in the header with a retry of its own.
 */
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { usePages } from '#/core/usePages';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { SavedCardCarousel } from '../components/SavedCardCarousel';
import { TransactionRow } from '../components/TransactionRow';
import { useAddCard } from '../useAddCard';

/** The student's payment cards, and all that was paid. */
export function UserWalletScreen() {
  const { t } = useTranslation();
  // The selector gives a boolean, so its result changes only when the first card comes or the last
  // one goes.
  const hasCards = useAppSelector(({ user }) => user.savedCards.length > 0);
  const { state, load } = useLoad('cards', (cb) => UserActions.onGetUserSavedCardsRequest({}, cb));
  const { addCard, adding } = useAddCard();
  // The worker behind this request sorts by `paidDate`, newest first, so page 0 holds the latest
  // payments.
  const transactions = usePages(
    UserActions.onGetUserTransactionsRequest,
    { size: 10 },
    ({ transactionId }) => transactionId,
  );

  // Known cards stay in view while they are loaded again, even if that fails. Without any, the
  // status stands in until the load is done, and then the carousel appears even when empty, as it
  // is what offers to add a card.
  return (
    <ScreenContainer paddingHorizontal={0}>
      <PagedList
        pages={transactions}
        keyExtractor={({ transactionId }) => String(transactionId)}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        contentContainerStyle={{ gap: 10, paddingVertical: 15 }}
        header={
          <>
            {hasCards || state === 'done' ? (
              <SavedCardCarousel onAddCard={addCard} addLoading={adding} />
            ) : (
              <LoadStatus state={state} onRetry={load} />
            )}
            <CustomText bold size="huge" accessibilityRole="header" style={{ marginTop: 15, marginHorizontal: 10 }}>
              {t('zelProduct.myTransactions')}
            </CustomText>
          </>
        }
        empty={
          <CustomText bold size="large" textAlign="center" color={color.slateDark} style={{ margin: 20 }}>
            {t('zelWallet.noTransactions')}
          </CustomText>
        }
      />
    </ScreenContainer>
  );
}
