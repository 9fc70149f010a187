import { CourseProfileSection } from './components/CourseProfileSection';
import { RelatedCoursesSection } from './components/RelatedCoursesSection';
import { ZelQuestionsSection } from './spare/ZelQuestionsSection';

/** The parts of a course's page, by the names of their kind. */
export const courseSections = {
  ZelProfile: CourseProfileSection,
  ZelQuestions: ZelQuestionsSection,
  ZelCourses: RelatedCoursesSection,
};
