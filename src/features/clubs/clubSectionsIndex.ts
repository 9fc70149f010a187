import { ClubAboutSection } from './components/ClubAboutSection';
import { ClubPostInputSection } from './components/ClubPostInputSection';
import { ClubProfileSection } from './components/ClubProfileSection';

/** The parts of a club's page, by the names of their kind. */
export const clubSectionsIndex = {
  ZelProfile: ClubProfileSection,
  ZelNow: ClubPostInputSection,
  ZelAbout: ClubAboutSection,
};
