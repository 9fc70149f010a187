import * as v from 'valibot';
import { badRequest, forbidden, notFound } from '../errors';
import { type Asking, type Call, type Form, findById, idsIn, page } from '../http';
import type { Router } from '../router';
import { filledText, id, nothing, text } from '../schemas';
import { clubUserView, clubView } from '../views/clubs';
import { memberView } from '../views/memberships';
import type { Club } from '../world/clubs';
import { sized } from '../world/pictures';

/** Pictures, members and owners are for those who run the club to change. */
function ownClub({ world, student }: Asking, clubId: unknown) {
  const club = findById(world.clubs.all, clubId);
  if (!world.clubs.isRunBy(student.id, club.id)) throw forbidden();
  return club;
}

function nameIn(form: Form) {
  const name = form.text('zelClubName').trim();
  if (!name) throw badRequest('NAME');
  return name;
}

/** A text that is missing has been emptied; a picture that is missing stays, and so does who may see the club. */
async function saveForm({ world, body: form }: Call<Form>, club: Club) {
  Object.assign(club, {
    name: nameIn(form),
    about: form.text('about'),
    visible: form.text('visible') === 'true',
    companyIds: idsIn(form, 'companyIds'),
    metadataIds: idsIn(form, 'metadataIds'),
  });
  for (const picture of ['logo', 'headerLogo'] as const) {
    const [file] = form.files(picture);
    if (file) club[picture] = sized(await world.uploads.keep(file));
  }
  const userIds = idsIn(form, 'zelClubUserIds').filter((studentId) => world.students.find(studentId));
  if (userIds.length === 0) return;
  club.users = club.users.filter(({ studentId }) => userIds.includes(studentId));
  for (const studentId of userIds) world.clubs.addUser(club, studentId);
}

/** Clubs: to look at, to join by a link, and to run. */
export function clubRoutes({ get, post, upload, delete: remove }: Router) {
  get('/api/zelClub/:id(^\\d+$)', ({ world, student, params }) =>
    clubView(world, student, findById(world.clubs.listedFor(student.id), params.id)),
  );
  get('/api/zelClub/zelClubsRecommendation', ({ world, student, query }) =>
    page(
      world.clubs
        .listedFor(student.id)
        .filter(({ id }) => !world.memberships.isMember(student.id, id) && !world.clubs.isRunBy(student.id, id))
        .map((club) => clubView(world, student, club)),
      query,
    ),
  );
  get('/api/zelClub/userZelClubs', ({ world, student }) => {
    const follows = (id: number) =>
      world.reactions.hasMark(world.reactions.follows, student.id, { entityType: 'ZEL_CLUB', entityId: id });
    const isOwner = (id: number) => world.clubs.isRunBy(student.id, id);
    const isNear = (id: number) => !isOwner(id) && (world.memberships.isMember(student.id, id) || follows(id));
    const list = (isListed: (id: number) => boolean) =>
      world.clubs
        .listedFor(student.id)
        .filter(({ id }) => isListed(id))
        .map((club) => clubView(world, student, club));
    return {
      zelClubOwner: list(isOwner),
      zelClubMemberAndFollowing: list(isNear),
      zelClubRecommendation: list((id) => !isOwner(id) && !isNear(id)),
    };
  });

  const listMembers = (path: string) =>
    get(path, ({ world, student, params, query }) => {
      const club = findById(world.clubs.all, params.id);
      const statuses = (query.zelMemberStatuses || 'MEMBER').split(',');
      const isRequest = statuses.some((status) => status !== 'MEMBER');
      if (isRequest && !world.clubs.isRunBy(student.id, club.id)) throw forbidden();
      if (!world.clubs.isOpenTo(student.id, club.id)) throw forbidden();
      return page(
        world.memberships.members.filter(({ clubId, status }) => clubId === club.id && statuses.includes(status)),
        query,
        (member) => memberView(world, student, member),
      );
    });
  listMembers('/api/zelClub/:id/allZelMembers');
  listMembers('/api/zelClub/v2/:id/allZelMembers');

  post('/api/zelClub/:id/addZelClubUser', v.object({ studentId: id }), ({ world, student, params, body }) => {
    const club = ownClub({ world, student }, params.id);
    world.clubs.addUser(club, world.students.get(body.studentId).id);
    return clubView(world, student, club);
  });
  remove('/api/zelClub/:id/removeZelClubUser', v.object({ studentId: id }), ({ world, student, params, body }) => {
    const club = ownClub({ world, student }, params.id);
    const left = club.users.filter(({ studentId }) => studentId !== body.studentId);
    if (left.length === 0) throw forbidden();
    club.users = left;
  });
  post(
    '/api/zelClub/updateZelClubUser',
    v.object({
      zelClubUserId: id,
      role: filledText,
      fromDate: v.nullish(text),
      toDate: v.nullish(text),
      addToPortfolio: v.nullish(v.boolean()),
    }),
    ({ world, student, body: { zelClubUserId, role, addToPortfolio, ...dates } }) => {
      const [fromDate, toDate] = [dates.fromDate ?? undefined, dates.toDate ?? undefined];
      const club = world.clubs.all.find(({ users }) => users.some((user) => user.id === zelClubUserId));
      if (!club) throw notFound();
      const user = findById(club.users, zelClubUserId);
      if (user.studentId !== student.id) throw forbidden();
      Object.assign(user, { role, fromDate, toDate });
      if (addToPortfolio) {
        student.workExperiences.unshift({
          id: world.nextId(),
          workExperienceRole: role,
          workExperienceType: 'OTHER',
          workExperienceCompanyName: club.name,
          pictureUrl: club.logo.default,
          workExperienceFrom: fromDate,
          workExperienceTo: toDate,
        });
      }
      return clubUserView(world, student, club, user);
    },
  );

  // A hash of digits alone arrives as a number.
  post('/api/zelClub/becomeMemberInvite', v.pipe(nothing, v.transform(String)), ({ world, student, body: hash }) => {
    const club = world.clubs.all.find(({ inviteHash }) => inviteHash === hash);
    if (!club) throw notFound();
    world.memberships.invite(student.id, club.id);
    return clubView(world, student, club);
  });

  upload('/api/zelClub/createZelClub', async (call) => {
    const { world, student, body: form } = call;
    const parentId = Number(form.text('parentZelClubId')) || undefined;
    const parent = parentId && ownClub(call, parentId);
    const club = world.clubs.add(nameIn(form));
    if (parent) Object.assign(club, { parentId, institutionId: parent.institutionId });
    // What is under a private club is private too.
    club.membersExclusive = form.text('membersExclusive') === 'true' || (parent ? parent.membersExclusive : false);
    world.clubs.addUser(club, student.id);
    await saveForm(call, club);
    return clubView(world, student, club);
  });
  upload('/api/zelClub/updateZelClub', async (call) => {
    const club = ownClub(call, call.body.text('zelClubId'));
    await saveForm(call, club);
    return clubView(call.world, call.student, club);
  });
}
