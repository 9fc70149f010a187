import type { MEMBER_PARAMETERS_ARRAY } from '../../src/core/memberParameters';
import { Area } from './area';
import { inDays, serverTime } from './time';

type MemberParameter = (typeof MEMBER_PARAMETERS_ARRAY)[number];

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
  salesFromDate?: string;
  salesToDate?: string;
  /** None where the membership is free; otherwise each tells what it buys. */
  paymentOptions: PaymentOption[];
  memberParameters: MemberParameter[];
  /** Somebody at the club looks at every request. */
  needsApproval: boolean;
  /** What the club's QR code says, where only that unlocks the offer. */
  code?: string;
  /** Offers of which an applicant needs one, and one more. */
  onlyForOfferIds: number[];
  andOnlyForOfferIds: number[];
  /** Of other clubs. */
  associatedOfferIds: number[];
  associatedRequired: boolean;
}

/** One student's way into one club through one offer. */
export interface Member {
  id: number;
  /** None for those whom the club has signed up itself. */
  studentId?: number;
  clubId: number;
  offerId: number;
  status: string;
  approvedDate?: string;
  expireDate?: string;
  /** What was paid for it. */
  price?: number;
  /** The student records did not know the applicant, so the club has to look. */
  isManual?: boolean;
  /** The club has said yes. */
  isApproved?: boolean;
  feedbackReason?: string;
  cancelledReason?: string;
  /** What the applicant told, by the fields of the member record. */
  answers?: Record<string, unknown>;
}

/** One attempt to pay a membership, and what it buys: the club may change its terms before the money is there. */
export interface MemberPayment {
  id: number;
  studentId: number;
  memberId: number;
  option: PaymentOption;
}

export interface ActivationCode {
  code: string;
  /** The membership that it stands for. */
  memberId: number;
  isUsed: boolean;
}

const semesters = (numberOfSemesters: number) => ({ typeOfValid: 'semesters', numberOfSemesters }) as const;

/** Every club has a free offer; some ask for more than a press of a button, and some sell another. */
function createOffers(): MembershipOffer[] {
  const offer = (id: number, clubId: number, more: Partial<MembershipOffer> = {}): MembershipOffer => ({
    id,
    clubId,
    name: 'Medlemskap',
    description: 'För dig som vill vara med i ett läsår.',
    paymentOptions: [],
    memberParameters: [],
    needsApproval: false,
    onlyForOfferIds: [],
    andOnlyForOfferIds: [],
    associatedOfferIds: [],
    associatedRequired: false,
    ...semesters(2),
    ...more,
  });
  return [
    offer(1, 1, { needsApproval: true, memberParameters: ['EMAIL', 'PHONE_NUMBER'] }),
    offer(2, 2),
    offer(3, 3, { memberParameters: ['EMAIL', 'PERSON_OFFICIAL_ID', 'ADDRESS_INFORMATION', 'PROGRAM'] }),
    offer(4, 4, { associatedOfferIds: [2, 3] }),
    offer(5, 5),
    offer(6, 6, { code: 'KRÄFTA' }),
    offer(7, 7, { onlyForOfferIds: [3] }),
    offer(8, 5, {
      name: 'Medlemskap med klätterkort',
      description: 'Klättra i hallen så ofta du vill.',
      paymentOptions: [
        { id: 1, description: 'En termin', price: 450, ...semesters(1) },
        { id: 2, description: 'Ett läsår', price: 800, ...semesters(2) },
      ],
      typeOfValid: 'unlimited',
    }),
    offer(9, 2, {
      name: 'Stödmedlem',
      description: 'För dig som har flyttat söderut men vill vara med ändå.',
      paymentOptions: [{ id: 3, description: 'Tills vidare', price: 100, typeOfValid: 'unlimited' }],
      salesToDate: inDays(30, 12),
    }),
    offer(10, 2, { name: 'Medlemskap förra läsåret', salesToDate: inDays(-30, 12) }),
    offer(12, 4, {
      name: 'Medlemskap med mentor',
      description: 'En erfaren ekonom följer dig genom året. Vi parar ihop er efter en första träff.',
      needsApproval: true,
      memberParameters: ['EMAIL', 'PHONE_NUMBER', 'STUDY_PACE_PERCENTAGE', 'SEX'],
      onlyForOfferIds: [2, 9],
      associatedOfferIds: [3],
      paymentOptions: [
        { id: 4, description: 'Hela året', price: 250, ...semesters(2) },
        { id: 5, description: 'Hela året och kursböckerna', price: 1200, ...semesters(2) },
      ],
    }),
    offer(11, 2, { name: 'Medlemskap nästa termin', salesFromDate: inDays(60, 12), salesToDate: inDays(120, 12) }),
  ];
}

const SEMESTER_DAYS = 180;

/** Under way, or granted: nobody applies for such a membership again. */
export const isOpen = ({ status }: Member) => status === 'MEMBER' || status.startsWith('PENDING_');

/** Who belongs to which club, and on what terms. */
export class Memberships extends Area {
  offers = createOffers();
  members: Member[] = [];
  payments: MemberPayment[] = [];
  activationCodes: ActivationCode[] = [
    { code: 'ZEL123', memberId: 501, isUsed: false },
    { code: 'ZEL456', memberId: 502, isUsed: false },
    { code: 'USED99', memberId: 503, isUsed: true },
  ];

  override fill() {
    for (const { id } of this.world.students.all.slice(0, 30)) {
      const clubId = (id % 5) + 1;
      const [approvedDate, expireDate] = [inDays(-90, 12), inDays(90, 12)];
      this.members.push({ id, studentId: id, clubId, offerId: clubId, status: 'MEMBER', approvedDate, expireDate });
    }
    this.members.push(
      { id: 31, studentId: 1, clubId: 5, offerId: 8, status: 'PENDING_PAYMENT' },
      {
        id: 32,
        studentId: 1,
        clubId: 3,
        offerId: 3,
        status: 'CANCELLED_EXPIRED',
        approvedDate: inDays(-455, 12),
        expireDate: inDays(-90, 12),
      },
      {
        id: 33,
        studentId: 2,
        clubId: 1,
        offerId: 1,
        status: 'PENDING_USER_FEEDBACK',
        feedbackReason: 'Vi når dig inte på numret som du har angett. Kan du skriva det en gång till?',
        answers: { email: this.world.students.get(2).email, phoneNumber: '070-174 06' },
      },
    );
    const request = { clubId: 1, offerId: 1, status: 'PENDING_APPROVAL' };
    for (const studentId of [6, 7, 8]) {
      const answers = { email: this.world.students.get(studentId).email, phoneNumber: '070-174 06 05' };
      this.members.push({ id: 100 + studentId, studentId, answers, ...request });
    }
    this.members.push({ id: 109, answers: { firstName: 'Torbjörn', lastName: 'Utan App' }, ...request });
  }

  of = (studentId: number) => this.members.filter((member) => member.studentId === studentId);

  isMember = (studentId: number, clubId: number | undefined) =>
    this.of(studentId).some((member) => member.clubId === clubId && member.status === 'MEMBER');

  /** An invitation opens a club's first offer, whatever it asks of others. */
  invite(studentId: number, clubId: number) {
    const offer = this.offers.find((entry) => entry.clubId === clubId);
    if (!offer || this.isMember(studentId, clubId)) return;
    const known = this.of(studentId).find((member) => member.offerId === offer.id && isOpen(member));
    const member = known ?? { id: this.world.nextId(), studentId, clubId, offerId: offer.id, status: '' };
    if (!known) this.members.push(member);
    this.approve(member, offer);
  }

  /** The try for which money was taken. Whatever else was tried, on whichever phone, the student has bought this. */
  paidTry({ id }: Member) {
    const { tryId } = this.world.till.paidFor({ entityType: 'ZEL_MEMBER', entityId: id }) ?? {};
    return this.payments.find((payment) => payment.id === tryId);
  }

  private holdsOneOf = (studentId: number | undefined, offerIds: number[]) =>
    offerIds.length === 0 ||
    this.members.some(
      (member) => member.studentId === studentId && member.status === 'MEMBER' && offerIds.includes(member.offerId),
    );

  /** Brings a request as far as it gets without anybody's doing: first other memberships, then the club, then money. */
  advance(member: Member) {
    const offer = this.offers.find(({ id }) => id === member.offerId);
    if (!offer) return;
    const groups = [offer.onlyForOfferIds, offer.andOnlyForOfferIds];
    if (!groups.every((ids) => this.holdsOneOf(member.studentId, ids))) member.status = 'PENDING_REQUIRED_MEMBERSHIP';
    else if ((offer.needsApproval || member.isManual) && !member.isApproved) member.status = 'PENDING_APPROVAL';
    else if (offer.paymentOptions.length > 0) member.status = 'PENDING_PAYMENT';
    else this.approve(member, offer);
  }

  approve(member: Member, terms: Validity & { price?: number }) {
    this.grant(member, terms);
    member.price = terms.price;
    // Those whom the club has signed up itself have asked for nothing else.
    for (const other of member.studentId ? this.of(member.studentId) : []) {
      // A club knows a student only once.
      const isNeedless = other.clubId === member.clubId && other.status.startsWith('PENDING_') && !this.paidTry(other);
      if (isNeedless) this.close(other, 'DELETED');
      if (other.status === 'PENDING_REQUIRED_MEMBERSHIP') this.advance(other);
    }
  }

  /** Ends a request; no sheet takes money for it any more. */
  close(member: Member, status: string) {
    this.world.till.closeSheet({ entityType: 'ZEL_MEMBER', entityId: member.id });
    member.status = status;
  }

  grant(member: Member, { typeOfValid, numberOfSemesters = 0, memberValidToDate }: Validity) {
    member.status = 'MEMBER';
    member.approvedDate = serverTime();
    member.expireDate = typeOfValid === 'semesters' ? inDays(numberOfSemesters * SEMESTER_DAYS, 12) : memberValidToDate;
  }
}
