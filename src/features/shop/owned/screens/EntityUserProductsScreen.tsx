import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { unique } from '#/core/unique';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { HeldCards } from '../components/HeldCards';
import { UserProductGeneric } from '../components/UserProductGeneric';
import { isForEvent, selectHeldProducts, selectUserProducts, typeOf } from '../heldProducts';

const KINDS = { TICKET: 'zelProduct.tickets', PRODUCT: 'zelProduct.products' } as const;
type Kind = keyof typeof KINDS;
const NONE: number[] = [];

/** All that the student holds for one event. */
export function EntityUserProductsScreen({ route }: ScreenProps<'EntityUserProducts'>) {
  const { t } = useTranslation();
  const { entityId, entityType } = route.params;
  const [kind, setKind] = useState<Kind>('TICKET');
  const { state, load } = useLoad(String(entityId), (cb) =>
    ZelProductActions.onGetEntityUserProductsRequest({ entityId, entityType }, cb),
  );
  const listed = useAppSelector(({ zelEvent }) => zelEvent.items[entityId]?.userProductIds) ?? NONE;
  const stored = useAppSelector(selectHeldProducts)
    .filter(isForEvent(entityId))
    .map(({ userProductId }) => userProductId);
  const ids = state === 'done' ? listed : unique([...listed, ...stored]);
  const products = useAppSelector(selectUserProducts);
  const idsOf = (wanted: Kind) => ids.filter((id) => typeOf(products[id]) === wanted);
  const isMixed = idsOf('TICKET').length > 0 && idsOf('PRODUCT').length > 0;
  const shownKind = isMixed ? kind : idsOf('TICKET').length > 0 ? 'TICKET' : 'PRODUCT';
  const shown = idsOf(shownKind);

  return (
    <View style={styles.page}>
      {isMixed && (
        <View accessibilityRole="tablist" style={styles.kinds}>
          {(['TICKET', 'PRODUCT'] as const).map((name) => (
            <CustomButton
              key={name}
              size="medium"
              type={name === kind ? 'blue' : 'default'}
              text={t(KINDS[name])}
              onPress={() => setKind(name)}
            />
          ))}
        </View>
      )}
      <HeldCards
        // Another kind begins with its first card.
        key={shownKind}
        state={state}
        load={load}
        empty={t('zelProduct.noProducts')}
        cards={shown.map((id) => <UserProductGeneric key={id} userProductId={id} />)}
        aside={{ scale: 0.95, opacity: 0.7 }}
        dots="growing"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingTop: 10 },
});
