/*
 * Makes the short forms of students, clubs, companies and events that other views embed.
 * studentSummary depends on the viewer, as it adds the relation from buddyRelation and counts
 * shared buddies; the others take no viewer. An event's club and company are looked up by id and
 * stay undefined when not found.
 */
import type { Club } from '../world/clubs';
import type { Company } from '../world/companies';
import type { CampusEvent } from '../world/events';
import { hobbies, institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';

/**
 * The answer is given from the viewer's side: if 1 has asked 2 and waits, viewer 1 gets
 * PENDING_REQUEST and viewer 2 gets PENDING_RESPONSE. The own id gives null, and approval is
 * checked before direction because it no longer matters who asked.
 */
export function buddyRelation(world: World, viewer: Student, id: number) {
  if (viewer.id === id) return null;
  const friendship = world.buddies.friendship(viewer.id, id);
  if (!friendship) return 'NOT_BUDDY';
  if (friendship.approved) return 'BUDDY';
  return friendship.requesterStudentId === viewer.id ? 'PENDING_REQUEST' : 'PENDING_RESPONSE';
}

/** A student as lists and authors show one; null when the account is gone. */
export function studentSummary(world: World, viewer: Student, id: number | undefined) {
  const student = world.students.find(id);
  if (!student) return null;
  // The set spares a search through the list for each of the viewer's buddies. With buddies 2, 3,
  // 4 on one side and 3, 4, 5 on the other, the number in common is 2.
  const theirs = new Set(world.buddies.idsOf(student.id));
  return {
    id: student.id,
    studentId: student.id,
    firstName: student.firstName,
    lastName: student.lastName,
    fullName: `${student.firstName} ${student.lastName}`.trim(),
    pictureUrl: student.pictureUrl,
    userType: 'STUDENT',
    active: student.id % 3 === 0,
    buddyRelation: buddyRelation(world, viewer, student.id),
    numberOfCommonBuddies: world.buddies.idsOf(viewer.id).filter((buddy) => theirs.has(buddy)).length,
    primaryInstitution: institutions.find((institution) => institution.id === student.institutionId),
  };
}

/**
 * Order and duplicates of the ids are kept; only accounts that are gone fall out.
 */
export const studentSummaries = (world: World, viewer: Student, ids: number[]) =>
  ids.map((id) => studentSummary(world, viewer, id)).filter((entry) => entry !== null);

/**
 * Not each seller has an account id, so the field is checked for before it is read.
 */
export const clubSummary = (club: Club) => ({
  id: club.id,
  zelClubId: club.id,
  zelClubName: club.name,
  logo: club.logo,
  institution: institutions.find(({ id }) => id === club.institutionId),
  membersExclusive: club.membersExclusive,
  currentStripeAccountId: 'stripeAccountId' in club.seller ? club.seller.stripeAccountId : undefined,
  chargesEnabled: club.chargesEnabled,
  visible: club.visible,
  active: true,
});

export const companySummary = ({ id, name }: Company) => ({
  id,
  companyId: id,
  companyName: name,
  pictureUrl: `/media/company/${id}.svg`,
  headerPictureUrl: `/media/companyHeader/${id}.svg`,
});

export function eventSummary(world: World, event: CampusEvent) {
  const club = world.clubs.find(event.clubId);
  const company = world.companies.find(event.companyId);
  return {
    id: event.id,
    zelEventId: event.id,
    name: event.name,
    eventImage: event.picture,
    eventDate: event.start,
    eventEndDate: event.end,
    eventPlaceDescription: event.place,
    zelEventType: event.voting ? 'ELECTION' : 'SOCIAL',
    electionDate: event.voting?.from,
    electionEndDate: event.voting?.to,
    visible: event.visible,
    membersExclusive: world.events.isForMembers(event),
    zelClub: club && clubSummary(club),
    company: company && { ...companySummary(company), chargesEnabled: true },
    hobbies: hobbies.filter(({ hobbyId }) => event.hobbyIds.includes(hobbyId)),
  };
}
