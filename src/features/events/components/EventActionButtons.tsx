import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { usePublishEvent } from '../usePublishEvent';

interface Props {
  zelEventId: number;
  controls: readonly ('publish' | 'guestList' | 'purchases')[];
}

/** What promoters and buyers come to the event's page for. */
export function EventActionButtons({ zelEventId, controls }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [publish, isPublishing] = usePublishEvent(zelEventId);
  if (controls.length === 0) return null;
  const buttons = {
    publish: (
      <CustomButton
        key="publish"
        type="blue"
        size="large"
        text={t('zelEvent.confirmPublishTitle')}
        loading={isPublishing}
        onPress={publish}
      />
    ),
    guestList: (
      <CustomButton
        key="guestList"
        size="large"
        text={t('zelEvent.guestList')}
        onPress={() => navigation.push('ZelEventTicketsList', { zelEventId })}
      />
    ),
    purchases: (
      <CustomButton
        key="purchases"
        size="large"
        text={t('zelProduct.showMyPurchase')}
        onPress={() => navigation.push('EntityUserProducts', { entityId: zelEventId, entityType: 'ZEL_EVENT' })}
      />
    ),
  };
  return <View style={styles.column}>{controls.map((control) => buttons[control])}</View>;
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 5 } });
