import { useEffect } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, usePages } from '#/core/hooks';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { SavedCardCarousel } from '../components/SavedCardCarousel';
import { TransactionRow } from '../components/TransactionRow';
import { useAddCard } from '../useAddCard';

/** The student's payment cards, and all that was paid. */
export function UserWalletScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { addCard, adding } = useAddCard();
  const transactions = usePages(
    UserActions.onGetUserTransactionsRequest,
    { size: 10 },
    ({ transactionId }) => transactionId,
  );
  useEffect(() => {
    dispatch(UserActions.onGetUserSavedCardsRequest({}));
  }, [dispatch]);

  return (
    <ScreenContainer paddingHorizontal={0}>
      <PagedList
        pages={transactions}
        keyExtractor={({ transactionId }) => String(transactionId)}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        contentContainerStyle={{ gap: 10, paddingVertical: 15 }}
        header={
          <>
            <SavedCardCarousel onAddCard={addCard} addLoading={adding} />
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
