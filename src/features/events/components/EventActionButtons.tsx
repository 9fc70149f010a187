import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { EditEventModal } from '../editing/components/EditEventModal';
import { usePublishEvent } from '../editing/usePublishEvent';

interface Props {
  zelEventId: number;
  controls: readonly ('publish' | 'guestList' | 'purchases')[];
}

/** What promoters and buyers come to the event's page for. */
export function EventActionButtons({ zelEventId, controls }: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const [isCompleting, setCompleting] = useState(false);
  const [publish, isPublishing] = usePublishEvent(zelEventId, () => setCompleting(true));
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
        onPress={() => push('ZelEventTicketsList', { zelEventId })}
      />
    ),
    purchases: (
      <CustomButton
        key="purchases"
        size="large"
        text={t('zelProduct.showMyPurchase')}
        onPress={() => push('EntityUserProducts', { entityId: zelEventId, entityType: 'ZEL_EVENT' })}
      />
    ),
  };
  return (
    <>
      {controls.length > 0 && <View style={styles.column}>{controls.map((control) => buttons[control])}</View>}
      <EditEventModal
        isPublish
        modalVisible={isCompleting}
        closeModal={() => setCompleting(false)}
        zelEventId={zelEventId}
      />
    </>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 5 } });
