import { useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import { EditClubModal } from '#/features/organiser/components/EditClubModal';
import { useTranslation } from '#/i18n';

/** Makes a club under another. */
export function CreateSubClubButton({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <CustomButton
        type="blue"
        iconType="add"
        text={t('zelClubsCard.CreateZelClubButton.buttonText')}
        onPress={() => setOpen(true)}
        style={{ alignSelf: 'center' }}
      />
      <EditClubModal modalVisible={isOpen} closeModal={() => setOpen(false)} parentZelClubId={zelClubId} />
    </>
  );
}
