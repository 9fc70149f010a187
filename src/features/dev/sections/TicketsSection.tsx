import { useRef, useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CreateTicketModal } from '#/features/organiser/spare/CreateTicketModal';
import { EditTicketModal } from '#/features/organiser/spare/EditTicketModal';
import { EnterTicketFormView } from '#/features/organiser/spare/EnterTicketFormView';
import { PreviewDynamicInfoSlideUp } from '#/features/organiser/spare/PreviewDynamicInfoSlideUp';
import type { DynamicInfoDTO } from '#/features/shop/types';
import { Shelf } from './Shelf';

/** One of the local service's, which sold tickets before there were shops. */
const zelEventId = 1;

const questions: DynamicInfoDTO = {
  dynamicInfoId: 1,
  description: 'Inför balen',
  questions: [
    { questionId: 1, questionText: 'Har du någon allergi?', questionType: 'STRING' },
    {
      questionId: 2,
      questionText: 'Vad vill du äta?',
      questionType: 'ONE_CHOICE',
      mandatory: true,
      choices: ['Kött', 'Fisk', 'Vegetariskt'].map((value, choiceId) => ({ choiceId, value })),
    },
  ],
};

/** Ticket types of the first generation, and what no page shows of today's questions to buyers. */
export function TicketsSection() {
  const preview = useRef<SlideUpHandle>(null);
  const [opened, setOpened] = useState('');
  const closeModal = () => setOpened('');
  return (
    <>
      <Shelf title="CreateTicketModal, EditTicketModal, PreviewDynamicInfoSlideUp">
        <CustomButton type="blue" text="Create" onPress={() => setOpened('create')} />
        <CustomButton type="blue" text="Edit" onPress={() => setOpened('edit')} />
        <CustomButton type="blue" text="Preview" onPress={() => preview.current?.show()} />
      </Shelf>
      <Shelf column title="EnterTicketFormView">
        <EnterTicketFormView dynamicInfo={questions} reservedTickets={[1, 2]} onSubmit={() => setOpened('')} />
      </Shelf>
      <CreateTicketModal modalVisible={opened === 'create'} closeModal={closeModal} zelEventId={zelEventId} />
      <EditTicketModal modalVisible={opened === 'edit'} closeModal={closeModal} zelEventId={zelEventId} ticketId={1} />
      <PreviewDynamicInfoSlideUp showAdminInfo slideUpRef={preview} dynamicInfo={questions} />
    </>
  );
}
