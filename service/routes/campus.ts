import { type Call, page, Refusal } from '../http';
import type { Router } from '../router';
import { clubs, events } from '../world/clubs';
import { institutions } from '../world/lists';
import { companies } from '../world/posts';
import type { World } from '../world/world';

/** What the feed, the profile and the menu show of clubs, events, companies and chats, read-only for now. */
export function campusRoutes({ get, post, open }: Router, getWorld: () => World) {
  const find = <Item extends { id: number }>(items: Item[], id: string) => {
    const found = items.find((item) => item.id === Number(id));
    if (!found) throw new Refusal(404, 'NOT_FOUND');
    return found;
  };

  get('/api/institution/:id', ({ params }) => find(institutions, params.id));
  get('/api/company/:id', ({ params }) => find(companies, params.id));
  get('/api/zelClub/loggedInZelMembers', () => []);
  get('/api/zelClub/zelClubsRecommendation', ({ query }) => page(clubs, query));
  get('/api/zelClub/:id(^\\d+$)', ({ params }) => find(clubs, params.id));
  get('/api/zelEvent/recommendations', ({ query }) => page(events, query));
  get('/api/zelEvent/:id(^\\d+$)', ({ params }) => find(events, params.id));
  get('/api/product/offer/recommendations', ({ query }) => page([], query));
  get('/api/membership/zelCardAndMembers', () => ({ zelMembers: [], zelCard: {} }));
  get('/api/course/:id/getStudentsWithCourse', ({ student, params, query }) => {
    const ids = getWorld()
      .students.filter(({ courses }) => courses.some(({ courseId }) => courseId === Number(params.id)))
      .map(({ id }) => id);
    return page(getWorld().smalls(student, ids), query);
  });
  get('/api/institution/:id/getStudentsWithInstitution', ({ student, params, query }) => {
    const ids = getWorld()
      .students.filter(({ institutionId }) => institutionId === Number(params.id))
      .map(({ id }) => id);
    return page(getWorld().smalls(student, ids), query);
  });

  get('/api/status/app/v3/poll', () => ({ chatgroupIdsNotSeen: [], studentZelNotificationIdsNotSeen: [] }));
  post('/api/app/logError', ({ body }: Call<string>) => console.error(`  The app reports: ${body}`));
  post('/api/chatGroup/create', ({ student, body }: Call<{ participants?: { studentId: number }[] }>) => ({
    id: getWorld().nextId(),
    chatGroupId: getWorld().nextId(),
    name: null,
    participants: getWorld().smalls(
      student,
      (body.participants ?? []).map(({ studentId }) => studentId),
    ),
  }));

  for (const [path, title] of [
    ['/anvandarvillkor', 'Användarvillkor'],
    ['/privacy', 'Integritetspolicy'],
  ]) {
    open('GET', path, ({ reply }) => {
      reply.type('text/html; charset=utf-8');
      return `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
        <body style="font: 16px system-ui; margin: 24px"><h1>${title}</h1>
        <p>Det här är den lokala tjänsten för utveckling. Ingen information lämnar den här datorn.</p>`;
    });
  }
}
