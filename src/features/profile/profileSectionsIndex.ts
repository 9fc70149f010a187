import { ZelBoards } from './components/ZelBoards';
import { ZelCourses } from './components/ZelCourses';
import { ZelHobbies } from './components/ZelHobbies';
import { ZelPortfolio } from './components/ZelPortfolio';
import { ZelProfile } from './components/ZelProfile';
import { ZelTraits } from './traits/ZelTraits';

/** The parts of a student's page, by the names of their kind. */
export const profileSectionsIndex = { ZelBoards, ZelProfile, ZelCourses, ZelPortfolio, ZelHobbies, ZelTraits };
