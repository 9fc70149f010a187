import { UniversityProfileSection } from './components/UniversityProfileSection';
import { ZelQuestionsSection } from './spare/ZelQuestionsSection';

/** The parts of a university's page, by the names of their kind. */
export const universitySections = { ZelProfile: UniversityProfileSection, ZelQuestions: ZelQuestionsSection };
