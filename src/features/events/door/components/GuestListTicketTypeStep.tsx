import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { BOTTOM_BAR_SPACE, BottomBar } from '#/components/containers/BottomBar';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';

const NONE: number[] = [];

interface Props {
  zelEventId: number;
  onStart: (ticketTypes: number[]) => void;
}

/** Which tickets let one in. */
export function GuestListTicketTypeStep({ zelEventId, onStart }: Props) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<number[]>([]);
  const ids = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.productOfferTicketIds) ?? NONE;
  const offers = useAppSelector(({ productOffer }) => productOffer.items);
  // Tickets are sold until the doors open, so what is known of them is asked for again.
  const { state, load } = useLoad(
    String(zelEventId),
    (cb) =>
      ZelProductActions.onGetEntityProductOffersRequest(
        { entityType: 'ZEL_EVENT', entityId: zelEventId, productType: 'TICKET', size: 100 },
        cb,
      ),
    ids.length > 0,
  );
  const toggle = (id: number) =>
    setChosen((before) => (before.includes(id) ? before.filter((other) => other !== id) : [id, ...before]));

  return (
    <>
      <FlatList
        data={ids}
        extraData={chosen}
        keyExtractor={String}
        renderItem={({ item: id }) => (
          <CustomButton
            size="large"
            type={chosen.includes(id) ? 'blue' : 'default'}
            text={`${offers[id]?.label ?? ''} (${offers[id]?.numberOfSoldProducts ?? 0})`}
            onPress={() => toggle(id)}
          />
        )}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center" style={styles.heading}>
            {t('ticket.selectGuestList')}
          </CustomText>
        }
        ListEmptyComponent={
          state === 'done' ? (
            <CustomText textAlign="center">{t('zelTicket.noTicketsCreated')}</CustomText>
          ) : (
            <LoadStatus state={state} onRetry={load} />
          )
        }
      />
      <BottomBar extraPadding={false}>
        <CustomButton
          type="blue"
          size="huge"
          text={t('general.actions.startGuestlist')}
          disabled={chosen.length === 0}
          onPress={() => onStart(chosen)}
          style={styles.start}
        />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  page: { gap: 10, padding: 15, paddingBottom: BOTTOM_BAR_SPACE },
  heading: { marginVertical: 10 },
  start: { alignSelf: 'center' },
});
