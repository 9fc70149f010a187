import { UniversityProfileSection } from './components/UniversityProfileSection';
import { ZelQuestionsSection } from './components/ZelQuestionsSection';

/** The parts of a university's page, by the names of their kind. */
export const universitySections = { ZelProfile: UniversityProfileSection, ZelQuestions: ZelQuestionsSection };
