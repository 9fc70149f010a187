import * as v from 'valibot';
import { conflict, forbidden } from '../errors';
import { findById, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { eventView } from '../views/events';
import { clubSummary, studentSummaries, studentSummary } from '../views/summaries';
import { OLDER_QR_CODE } from '../world/olderTickets';
import type { World } from '../world/world';

const mayHold = (world: World, typeId: number) => {
  const { onlyForClubIds } = findById(world.olderTickets.types, typeId);
  return (studentId: number) =>
    onlyForClubIds.length === 0 || onlyForClubIds.some((clubId) => world.memberships.isMember(studentId, clubId));
};

export function olderTicketRoutes({ get, post }: Router) {
  get('/api/ticket/current', ({ world, student, query }) =>
    world.olderTickets.tickets.flatMap(({ id: ticketId, typeId, studentId, isUsed, answers }) => {
      const { eventId, onlyForClubIds, ...type } = findById(world.olderTickets.types, typeId);
      const event = world.events.find(eventId);
      if (studentId !== student.id || !event || (query.zelEventId && Number(query.zelEventId) !== eventId)) return [];
      return {
        id: ticketId,
        ticketStatus: isUsed ? 'USED' : 'PAID',
        qrCode: OLDER_QR_CODE,
        student: studentSummary(world, student, studentId),
        ticketType: {
          ...type,
          onlyForZelClubs: world.clubs.all.filter((club) => onlyForClubIds.includes(club.id)).map(clubSummary),
          zelEvent: eventView(world, student, event),
        },
        studentDynamicInfo: { answers },
      };
    }),
  );
  get('/api/student/search/ticketType/:id', ({ world, student, params, query }) => {
    const ids = world.students
      .search(query.q)
      .map((entry) => entry.id)
      .filter(mayHold(world, Number(params.id)));
    return page(studentSummaries(world, student, ids), query);
  });
  post('/api/ticket/shareTicket', v.object({ ticketId: id, studentId: id }), ({ world, student, body }) => {
    const ticket = findById(world.olderTickets.tickets, body.ticketId);
    if (ticket.studentId !== student.id) throw forbidden();
    if (ticket.isUsed) throw conflict('USED');
    if (!mayHold(world, ticket.typeId)(world.students.get(body.studentId).id)) throw forbidden();
    ticket.studentId = body.studentId;
  });
}
