import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { CreateDynamicInfoModal } from './CreateDynamicInfoModal';
import { EditDynamicInfoModal } from './EditDynamicInfoModal';

interface Props {
  productOfferId: number;
  disabled?: boolean;
}

/** On a ticket, for the promoters of its event: what its buyers are asked. */
export function TicketFormButton({ productOfferId, disabled }: Props) {
  const { t } = useTranslation();
  const { label = '', dynamicInfo } = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]) ?? {};
  const [opened, setOpened] = useState<'create' | 'edit' | null>(null);
  const hasForm = Boolean(dynamicInfo?.dynamicInfoId);
  const closeModal = () => setOpened(null);
  const ink = hasForm ? color.azureBlue : color.white;
  return (
    <>
      <CustomButton
        round
        type={hasForm ? 'whiteAction' : 'blue'}
        iconLeft={<MaterialCommunityIcons name={hasForm ? 'tune-variant' : 'plus'} size={22} color={ink} />}
        accessibilityLabel={`${t(hasForm ? 'ticket.edit.editForm' : 'ticket.edit.createForm')}: ${label}`}
        disabled={disabled}
        onPress={() => setOpened(hasForm ? 'edit' : 'create')}
        style={styles.ring}
      />
      <CreateDynamicInfoModal
        modalVisible={opened === 'create'}
        closeModal={closeModal}
        productOfferId={productOfferId}
      />
      <EditDynamicInfoModal modalVisible={opened === 'edit'} closeModal={closeModal} productOfferId={productOfferId} />
    </>
  );
}

const styles = StyleSheet.create({ ring: { borderWidth: 2, borderColor: color.white } });
