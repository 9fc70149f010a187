import { Area } from './area';
import { inDays } from './time';

/** A kind of ticket that an event sold before there were shops. */
export interface OlderTicketType {
  id: number;
  eventId: number;
  name: string;
  onlyForClubIds: number[];
  onlyForMembershipOfferIds?: number[];
  /** The rest of its form, called as organisers send it. */
  [field: string]: unknown;
}

export interface OlderTicket {
  id: number;
  typeId: number;
  studentId: number;
  isUsed: boolean;
  answers: object[];
}

/** A PNG picture, as the app shows it. All tickets share it: no door reads them here. */
export const OLDER_QR_CODE =
  'iVBORw0KGgoAAAANSUhEUgAAAHMAAABzAQAAAACDOABLAAAAxElEQVQ4y62UsQ3DMAwEabhwqRG8ibJYABVeLN7EI7hUEfjzpAIjqfksKJ4KgeI/aPiLw7LcjcFqO3jOAn7wVVxlO8ZlmitfxcXUrai4V5ZKniDj+P9+tr95JNj1iX5/9Eqw3H8T3rbgbGAl4dPWaLWP/rNc7WnLq2xYfKgKtpX9zvCUZ0RmrOEkATNoIu/X/ZPl4R+zBp5NwO7vIXUtEPB3P9zvi9hcdKh4pylvP+Y4/l99qtO9LzIc+rjefcwzyeL98gE/CujY1Ff9SQAAAABJRU5ErkJggg==';

const ANSWERS = [
  { question: { questionId: 1, questionText: 'Har du någon allergi?', questionType: 'STRING' }, textAnswer: 'Nötter' },
  {
    question: { questionId: 2, questionText: 'Vad vill du äta?', questionType: 'ONE_CHOICE' },
    choiceAnswers: [{ choiceId: 3, value: 'Vegetariskt' }],
  },
];

/** Tickets from the time before the shops. They can still be shown and passed on. */
export class OlderTickets extends Area {
  types: OlderTicketType[] = [
    {
      id: 1,
      eventId: 1,
      name: 'Mingelbiljett',
      description: 'Glögg och pepparkakor.',
      onlyForClubIds: [],
      ticketTypeType: 'FLOATING',
      maxTicketsPerUser: 2,
      ticketDate: inDays(-5, 12),
      ticketEndDate: inDays(0, 12),
      ticketHasAPrice: true,
      ticketPrice: 50,
    },
    {
      id: 2,
      eventId: 8,
      name: 'Middag med företagen',
      onlyForClubIds: [2],
      hasCustomStripe: true,
      stripeText: 'Medlem',
      stripeColor: '#b50678',
    },
  ];
  tickets: OlderTicket[] = [
    { id: 501, typeId: 1, studentId: 1, isUsed: false, answers: [] },
    { id: 502, typeId: 2, studentId: 1, isUsed: false, answers: ANSWERS },
    { id: 503, typeId: 1, studentId: 1, isUsed: true, answers: ANSWERS },
  ];
}
