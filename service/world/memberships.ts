import { Area } from './area';
import { inDays, serverTime } from './time';

/** For how long a membership is good. */
interface Validity {
  typeOfValid: 'fromTo' | 'semesters' | 'unlimited';
  numberOfSemesters?: number;
  memberValidFromDate?: string;
  memberValidToDate?: string;
}

export interface PaymentOption extends Validity {
  id: number;
  description: string;
  price: number;
}

export interface MembershipOffer extends Validity {
  id: number;
  clubId: number;
  name: string;
  description: string;
  /** None where the membership is free; otherwise each tells what it buys. */
  paymentOptions: PaymentOption[];
}

/** One student's way into one club through one offer. */
export interface Member {
  id: number;
  studentId: number;
  clubId: number;
  offerId: number;
  status: string;
  approvedDate?: string;
  expireDate?: string;
}

/** One attempt to pay a membership. */
export interface MemberPayment {
  id: number;
  studentId: number;
  memberId: number;
  optionId: number;
}

const semesters = (numberOfSemesters: number) => ({ typeOfValid: 'semesters', numberOfSemesters }) as const;

/** Every club has a free offer; the climbers also sell one. */
function createOffers(): MembershipOffer[] {
  const free = [1, 2, 3, 4, 5, 6, 7].map((clubId) => ({
    id: clubId,
    clubId,
    name: 'Medlemskap',
    description: 'För dig som vill vara med i ett läsår.',
    paymentOptions: [],
    ...semesters(2),
  }));
  const paid: MembershipOffer = {
    id: 8,
    clubId: 5,
    name: 'Medlemskap med klätterkort',
    description: 'Klättra i hallen så ofta du vill.',
    paymentOptions: [
      { id: 1, description: 'En termin', price: 450, ...semesters(1) },
      { id: 2, description: 'Ett läsår', price: 800, ...semesters(2) },
    ],
    typeOfValid: 'unlimited',
  };
  return [...free, paid];
}

const SEMESTER_DAYS = 180;

/** Who belongs to which club, and on what terms. */
export class Memberships extends Area {
  offers = createOffers();
  members: Member[] = [];
  payments: MemberPayment[] = [];
  /** Each with whether it has been used. */
  activationCodes = new Map([
    ['ZEL123', false],
    ['ZEL456', false],
    ['USED99', true],
  ]);

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      const clubId = (id % 5) + 1;
      const [approvedDate, expireDate] = [inDays(-90, 12), inDays(90, 12)];
      this.members.push({ id, studentId: id, clubId, offerId: clubId, status: 'MEMBER', approvedDate, expireDate });
    }
    this.members.push({ id: 31, studentId: 1, clubId: 5, offerId: 8, status: 'PENDING_PAYMENT' });
  }

  of = (studentId: number) => this.members.filter((member) => member.studentId === studentId);

  isMember = (studentId: number, clubId: number | undefined) =>
    this.of(studentId).some((member) => member.clubId === clubId && member.status === 'MEMBER');

  approve(member: Member, { typeOfValid, numberOfSemesters = 0, memberValidToDate }: Validity) {
    member.status = 'MEMBER';
    member.approvedDate = serverTime();
    member.expireDate = typeOfValid === 'semesters' ? inDays(numberOfSemesters * SEMESTER_DAYS, 12) : memberValidToDate;
  }
}
