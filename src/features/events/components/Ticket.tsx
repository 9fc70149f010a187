import { useState } from 'react';
import { BasicImage } from '#/components/images/BasicImage';
import { TicketFace } from '#/features/shop/owned/components/TicketFace';
import type { EventTicketDTO } from '../types';
import { ShareTicketModal } from './ShareTicketModal';

interface Props {
  ticket?: Partial<EventTicketDTO>;
  /** Without its code. */
  smallVersion?: boolean;
}

/** A ticket of the first generation. It looks like today's, but the service draws its code. */
export function Ticket({ ticket = {}, smallVersion = false }: Props) {
  const [sharing, setSharing] = useState(false);
  const { id = 0, ticketStatus, qrCode, student, ticketType, studentDynamicInfo } = ticket;
  const {
    id: ticketTypeId = 0,
    name,
    zelEvent,
    onlyForZelClubs,
    hasCustomStripe,
    stripeText,
    stripeColor,
  } = ticketType ?? {};
  return (
    <>
      <TicketFace
        userProduct={{ userProductId: id, userProductStatus: ticketStatus === 'USED' ? 'USED' : 'PAID', student }}
        productOffer={{ productOfferId: 0, label: name, hasCustomStripe, stripeText, stripeColor }}
        event={zelEvent}
        allowNavigation
        canShare
        onShare={() => setSharing(true)}
        code={
          qrCode && <BasicImage pictureUrl={`data:image/png;base64,${qrCode}`} style={{ width: 150, height: 150 }} />
        }
        answers={studentDynamicInfo?.answers}
        isSmall={smallVersion}
      />
      <ShareTicketModal
        modalVisible={sharing}
        closeModal={() => setSharing(false)}
        ticketId={id}
        zelEventId={zelEvent?.zelEventId}
        ticketTypeId={ticketTypeId}
        onlyForZelClubs={onlyForZelClubs?.flatMap(({ zelClubName }) => zelClubName ?? [])}
      />
    </>
  );
}
