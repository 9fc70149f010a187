import { useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CreateEventModal } from '#/features/organiser/components/CreateEventModal';
import { useTranslation } from '#/i18n';

/** Makes an event of a club. */
export function CreateZelEventButton({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <CustomButton
        type="blue"
        iconType="add"
        text={t('zelEventsCard.createZelEventButton.buttonText')}
        onPress={() => setOpen(true)}
        style={{ alignSelf: 'center' }}
      />
      <CreateEventModal modalVisible={isOpen} closeModal={() => setOpen(false)} zelClubId={zelClubId} />
    </>
  );
}
