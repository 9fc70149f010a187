import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Carousel } from '#/components/containers/Carousel';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { UserProductGeneric } from '../components/UserProductGeneric';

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
  const ids = useAppSelector(({ zelEvent }) => zelEvent.items[entityId]?.userProductIds) ?? NONE;
  const products = useAppSelector(({ productItem }) => productItem.items);
  const idsOf = (wanted: Kind) => ids.filter((id) => products[id]?.productOffer?.productBase?.productType === wanted);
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
      <View style={styles.middle}>
        {shown.length > 0 ? (
          // Another kind begins with its first card.
          <Carousel key={shownKind} width={WINDOW_WIDTH - 50} gap={0} peek={25} aside={ASIDE} dots="growing">
            {shown.map((id) => (
              <UserProductGeneric key={id} userProductId={id} />
            ))}
          </Carousel>
        ) : state === 'done' ? (
          <CustomText size="huge" textAlign="center">
            {t('zelProduct.noProducts')}
          </CustomText>
        ) : (
          <LoadStatus failed={state === 'failed'} onRetry={load} />
        )}
      </View>
    </View>
  );
}

const ASIDE = { scale: 0.95, opacity: 0.7 };

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 40, backgroundColor: color.white },
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingTop: 10 },
  middle: { flex: 1, justifyContent: 'center' },
});
