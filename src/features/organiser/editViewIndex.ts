// For callers outside src/: inside, each module imports the one that holds the thing.

export { formatClubValues, getClubDefaultValues, getClubValidationSchema } from './clubForm';
export { EditClubView } from './components/EditClubView';
export { EditEventView } from './components/EditEventView';
export { HandleClubsView } from './components/HandleClubsView';
export { HandleCompaniesView } from './components/HandleCompaniesView';
export { formatEventValues, getEventDefaultValues, getEventValidationSchema } from './eventForm';
