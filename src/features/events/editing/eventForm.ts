/*
 * Carries an event into the editing form and back out again. getEventDefaultValues fills the form
 * from a stored event or for a new one, the schema decides what may be submitted, and
 * formatEventValues makes the values to send. EventForm, inferred from the schema, ties the three
 * together. Inside the form, dates are Date objects and promoters, clubs and companies are whole
 * records; outside, they are text and ids.
 */
import * as v from 'valibot';
import { pickerDate, pickerText } from '#/core/dateTimeUtils';
import { idOf } from '#/features/clubs/clubRecords';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { StoredEvent, ZelEventDTO } from '#/features/events/types';
import type { CompanySummary } from '#/features/feed/types';
import { type OwnRecord, onlyOneself } from '#/features/organiser/choices';
import { countOf, isCount } from '#/features/organiser/count';
import { hasPicture, picture, storedPicture } from '#/features/organiser/formPictures';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { Translate } from '#/i18n';

/**
 * The whole argument may be left out, which gives the empty form of a new event.
 */
interface Source {
  /** What is changed; without it the form is for a new event. */
  event?: Partial<ZelEventDTO>;
  currentUser?: OwnRecord;
  /** The form is there to complete the event and publish it. */
  isPublish?: boolean;
}

/**
 * A new event starts with '0' tickets and what onlyOneself makes of the current user. For an
 * existing one, a total of 0 or none becomes an empty field, and promoters without a student are
 * dropped.
 */
export function getEventDefaultValues({ event, currentUser, isPublish = false }: Source = {}): EventForm {
  const { additionalZelClubs = [], additionalCompanies = [], zelEventPromoters = [] } = event ?? {};
  // Missing or empty text becomes null, which the schema refuses, so a date has to be picked
  // before the form passes.
  const dateOf = (text?: string) => (text ? pickerDate(text) : null);
  // Only an explicit false for ticketsHandledByZeltora gives 1; a missing value counts as 0. One
  // additional club or company is enough to switch hasCoOrganizers on.
  return {
    image: storedPicture(event?.eventImage),
    name: event?.name ?? '',
    description: event?.description ?? '',
    totalNumberOfTickets: event ? String(event.totalNumberOfTickets || '') : '0',
    eventPlaceDescription: event?.eventPlaceDescription ?? '',
    startDate: dateOf(event?.eventDate),
    endDate: dateOf(event?.eventEndDate),
    promoterIds: event ? zelEventPromoters.flatMap(({ student }) => student ?? []) : onlyOneself(currentUser),
    hobbyIds: (event?.hobbies ?? []).map(({ id }) => id),
    visible: isPublish || (event?.visible ?? false),
    ticketsHandledByZeltora: event?.ticketsHandledByZeltora === false ? 1 : 0,
    hasCoOrganizers: additionalZelClubs.length + additionalCompanies.length > 0,
    additionalZelClubs,
    additionalCompanies,
  };
}

interface Limits {
  /**
   * When set, a picture is needed even if the event is hidden.
   */
  isEdit: boolean;
  /** Tickets that are sold or promised already. */
  minNumberOfAllowedTickets?: number;
  /** Somebody who has a ticket must find it. */
  staysPublished?: boolean;
}

/**
 * Inclusive: 5000 passes, 5001 does not.
 */
const MOST_ATTENDEES = 5000;
const MOST_CHARACTERS = 250;

/** An event is for somebody, even where nothing has been sold yet. */
export const fewestAttendees = ({ minNumberOfAllowedTickets = 0 }: Partial<StoredEvent>) =>
  Math.max(1, minNumberOfAllowedTickets);

export function getEventValidationSchema(t: Translate, limits: Limits) {
  const { isEdit, minNumberOfAllowedTickets: fewest = 1, staysPublished = false } = limits;
  // Above 1 the minimum comes from the tickets already given out, so the message says that instead
  // of naming a number. With a minimum of 12, typing 11 gets this message and 12 passes.
  const tooFew =
    fewest > 1
      ? t('zelEvent.editZelEvent.totalTicketsTooFew')
      : t('general.inputError.minimumNumber', { count: fewest });
  // The type admits null because an unfilled form holds it, but the check passes a Date only.
  const date = v.custom<Date | null>((value) => value instanceof Date);
  // The checks after the object compare two fields each. partialCheck lets them run while
  // unrelated fields are still wrong, and forward puts the error on the field to be corrected. A
  // hidden new event may lack picture, description and place; a visible one needs them all. Start
  // and end are compared as text, which relies on pickerText giving text that sorts by time; equal
  // ones pass.
  return v.pipe(
    v.object({
      image: picture,
      name: v.pipe(
        v.string(),
        v.regex(/\S/),
        v.maxLength(MOST_CHARACTERS, t('general.inputError.maximumCharacters', { count: MOST_CHARACTERS })),
      ),
      description: v.string(),
      /** As it is typed. */
      totalNumberOfTickets: v.pipe(
        v.string(),
        v.check(isCount, t('general.inputError.mustBeNumber')),
        v.check((typed) => countOf(typed) >= fewest, tooFew),
        v.check(
          (typed) => countOf(typed) <= MOST_ATTENDEES,
          t('general.inputError.maximumNumber', { count: MOST_ATTENDEES }),
        ),
      ),
      eventPlaceDescription: v.string(),
      startDate: date,
      endDate: date,
      promoterIds: v.pipe(v.array(v.custom<StudentSmallDTO>(Boolean)), v.minLength(1)),
      hobbyIds: v.array(v.number()),
      visible: v.pipe(
        v.boolean(),
        v.check((visible) => visible || !staysPublished, t('zelEvent.editZelEvent.cannotUnpublishIfSoldTickets')),
      ),
      /** The place of a choice that the form carries along: 0 sells tickets in the app, 1 elsewhere. */
      ticketsHandledByZeltora: v.number(),
      hasCoOrganizers: v.boolean(),
      additionalZelClubs: v.array(v.custom<ZelClubDTO>(Boolean)),
      additionalCompanies: v.array(v.custom<CompanySummary>(Boolean)),
    }),
    v.forward(
      v.partialCheck([['visible'], ['image']], ({ visible, image }) => hasPicture(image) || !(visible || isEdit)),
      ['image'],
    ),
    v.forward(
      v.partialCheck([['visible'], ['description']], ({ visible, description }) => !visible || description !== ''),
      ['description'],
    ),
    v.forward(
      v.partialCheck(
        [['visible'], ['eventPlaceDescription']],
        ({ visible, eventPlaceDescription: place }) => !visible || place !== '',
      ),
      ['eventPlaceDescription'],
    ),
    v.forward(
      v.partialCheck(
        [['startDate'], ['endDate']],
        ({ startDate, endDate }) => pickerText(startDate) <= pickerText(endDate),
        t('general.inputError.endDateMustBeAfterStart'),
      ),
      ['endDate'],
    ),
  );
}

/**
 * Follows the schema, so a field added there must also be filled in getEventDefaultValues or it
 * will not compile.
 */
export type EventForm = v.InferOutput<ReturnType<typeof getEventValidationSchema>>;

interface Filled {
  values: EventForm;
  /** What is changed: times that were left alone go back as they came. */
  event?: Partial<ZelEventDTO>;
}

/**
 * Also used without the schema when an event is published as it stands, so it must cope with
 * values straight from getEventDefaultValues. The fields taken out here are sent under another
 * name or in another shape. The numeric total comes after the spread in order to replace the typed
 * text. With hasCoOrganizers off, both id lists go out empty although the form still holds the
 * records.
 */
export function formatEventValues({ values, event }: Filled) {
  const { startDate, endDate, promoterIds, hasCoOrganizers, additionalZelClubs, additionalCompanies, ...others } =
    values;
  return {
    ...others,
    /** Empty where there is no limit. */
    totalNumberOfTickets: values.totalNumberOfTickets.trim() ? countOf(values.totalNumberOfTickets) : '',
    eventDate: pickerText(startDate, event?.eventDate),
    eventEndDate: pickerText(endDate, event?.eventEndDate),
    promoterIds: promoterIds.map(({ studentId }) => studentId),
    additionalZelClubIds: hasCoOrganizers ? additionalZelClubs.flatMap((club) => idOf(club) ?? []) : [],
    additionalCompanyIds: hasCoOrganizers ? additionalCompanies.map(({ id }) => id) : [],
  };
}

export type EventFormValues = ReturnType<typeof formatEventValues>;
