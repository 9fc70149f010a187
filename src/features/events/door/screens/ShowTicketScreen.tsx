import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { InformationCard } from '#/components/cards/InformationCard';
import { CentredPage } from '#/components/containers/CentredPage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { guestName, outcomeOf } from '../guests';

const PICTURES = {
  welcome: { name: 'check-circle-outline', color: color.green },
  refused: { name: 'close-circle-outline', color: color.red },
  unknown: { name: 'alert-circle-outline', color: color.slate },
} as const;

/** Whether the guest may come in, large enough to be seen in passing. */
export function ShowTicketScreen({ route, navigation }: ScreenProps<'ShowTicket'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { status, ticketId = 0 } = route.params;
  const ticket = useAppSelector(({ productItem }) => productItem.items[ticketId]);
  const label = useAppSelector(
    ({ productOffer }) => productOffer.items[ticket?.productOffer?.productOfferId ?? 0]?.label,
  );
  const outcome = outcomeOf(status);
  return (
    <View style={[styles.page, { paddingBottom: bottom + 10 }]}>
      {outcome !== 'welcome' && (
        <InformationCard
          text={t.dynamic(`zelEventTicketsListScren.${status}`, t('general.text.error'))}
          style={styles.reason}
        />
      )}
      <CentredPage>
        <MaterialCommunityIcons {...PICTURES[outcome]} size={WINDOW_WIDTH - 100} />
        {ticket && (
          <>
            <CustomText bold size="ultra" textAlign="center">
              {`${t('showTicketScreen.name')}: ${guestName(ticket)}`}
            </CustomText>
            <CustomText size="gigantic">{`${t('showTicketScreen.id')}: ${ticketId}`}</CustomText>
            <CustomText size="gigantic" numberOfLines={1}>
              {`${t('showTicketScreen.ticketType')}: ${label ?? ''}`}
            </CustomText>
          </>
        )}
      </CentredPage>
      <CustomButton
        type="blue"
        size="gigantic"
        text={t('general.actions.scanNewTicket')}
        onPress={navigation.goBack}
        style={styles.again}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  reason: { margin: 15, marginBottom: 0, backgroundColor: color.whiteShadeDark },
  again: { alignSelf: 'center' },
});
