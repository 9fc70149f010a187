import { useEffect, useRef, useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppDispatch } from '#/core/hooks';
import { ZelEventActions } from '#/features/events/actions';
import { EnterTicketFormView } from '#/features/organiser/questions/components/EnterTicketFormView';
import { PreviewDynamicInfoSlideUp } from '#/features/organiser/questions/components/PreviewDynamicInfoSlideUp';
import { CreateTicketModal } from '#/features/organiser/tickets/components/CreateTicketModal';
import { EditTicketModal } from '#/features/organiser/tickets/components/EditTicketModal';
import type { DynamicInfoDTO } from '#/features/shop/types';
import { Shelf } from './Shelf';

/** A number that no event has. */
const zelEventId = -100;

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

const event = {
  id: zelEventId,
  name: 'Vårbal',
  eventEndDate: '2030-05-01 23:00:00',
  zelClub: { id: 1, chargesEnabled: true },
  minNumberOfAllowedTickets: 3,
  maxNumberOfAllowedTickets: 40,
  ticketTypes: [
    {
      id: 1,
      name: 'Student',
      description: 'Middag och dans',
      ticketDate: '2030-04-01 12:00:00',
      ticketEndDate: '2030-05-01 12:00:00',
      ticketHasAPrice: true,
      ticketPrice: 250,
      maxTicketsPerUser: 2,
      dynamicInfo: {
        description: 'Inför balen',
        questions: [{ questionText: 'Allergi?', questionType: 'STRING', mandatory: true }],
      },
    },
  ],
};

/** Ticket types of the first generation, and what no page shows of today's questions to buyers. */
export function TicketsSection() {
  const dispatch = useAppDispatch();
  const preview = useRef<SlideUpHandle>(null);
  const [opened, setOpened] = useState('');
  const closeModal = () => setOpened('');
  useEffect(() => {
    dispatch(ZelEventActions.onGetZelEventSuccess(event, { zelEventId }));
  }, [dispatch]);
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
