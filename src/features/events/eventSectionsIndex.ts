import { EventPostInput } from './components/EventPostInput';
import { EventProfileCard } from './components/EventProfileCard';

/** The parts of an event's page, by the names of their kind. */
export const eventSectionsIndex = { ZelProfile: EventProfileCard, ZelNow: EventPostInput };
