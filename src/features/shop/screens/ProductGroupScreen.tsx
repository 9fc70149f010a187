import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { usePages } from '#/core/usePages';
import { CreateProductOfferModal } from '#/features/organiser/products/components/CreateProductOfferModal';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { EditModeButtons } from '../components/EditModeButtons';
import { isGated, MembersOnlyGate } from '../components/MembersOnlyGate';
import { ProductOfferVerticalList } from '../components/ProductOfferVerticalList';
import type { StoredGroup } from '../types';

const UNKNOWN: Partial<StoredGroup> = {};

interface Props {
  group: Partial<StoredGroup>;
  productGroupId: number;
  isEditor: boolean;
}

/** One shelf of a shop. Some are open to members alone. */
export function ProductGroupScreen({ route }: ScreenProps<'ProductGroup'>) {
  const productGroupId = Number(route.params.productGroupId);
  const group = useAppSelector(({ productGroup }) => productGroup.items[productGroupId]) ?? UNKNOWN;
  const { entityType, entityId = 0 } = group;
  const isEditor = useAppSelector(({ zelClub, zelEvent }) =>
    entityType === 'ZEL_EVENT'
      ? zelEvent.items[entityId]?.loggedInUserIsPromoter
      : zelClub.items[entityId]?.loggedInUserIsZelClubUser,
  );
  return (
    <ScreenContainer paddingHorizontal={0}>
      {isGated(group, isEditor) ? (
        <Gate group={group} productGroupId={productGroupId} />
      ) : (
        <Offers group={group} productGroupId={productGroupId} isEditor={isEditor === true} />
      )}
    </ScreenContainer>
  );
}

function Gate({ group, productGroupId }: Omit<Props, 'isEditor'>) {
  // Whoever comes back from a club may be its member by now.
  const { state, load } = useLoad(useIsFocused() ? String(productGroupId) : null, (cb) =>
    ZelProductActions.onGetProductGroupEditRequest({ productGroupId }, cb),
  );
  return <MembersOnlyGate sold={group} state={state} onRetry={load} />;
}

function Offers({ group, productGroupId, isEditor }: Props) {
  const { t } = useTranslation();
  const [isEdit, setEdit] = useState(false);
  const [isAdding, setAdding] = useState(false);
  const pages = usePages(
    ZelProductActions.onGetProductGroupOffersRequest,
    { productGroupId, size: 10 },
    ({ productOfferId }) => productOfferId,
  );
  return (
    <>
      <ProductOfferVerticalList
        pages={pages}
        idList={group.productOfferIds}
        isEdit={isEdit}
        header={
          <View style={styles.header}>
            <CustomText bold size="large" accessibilityRole="header">
              {t('zelProduct.productsInGroup', { count: group.numOfProducts ?? 0 })}
            </CustomText>
            {isEditor && <EditModeButtons isEdit={isEdit} setEdit={setEdit} onAdd={() => setAdding(true)} />}
          </View>
        }
        empty={t('zelProduct.noProducts')}
      />
      <CreateProductOfferModal
        modalVisible={isAdding}
        closeModal={() => setAdding(false)}
        productGroupId={productGroupId}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 37 },
});
