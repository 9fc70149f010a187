import { Area } from './area';
import { createCourses } from './lists';

export interface Course {
  id: number;
  courseCode: string;
  titleSv: string;
  titleEn: string;
  institutionId: number;
}

export interface Rating {
  id: number;
  studentId: number;
  kind: 'course' | 'institution';
  targetId: number;
  extraInfo: string;
  scores: Record<string, number>;
}

/** Courses, and what students think of them and of their universities. */
export class Education extends Area {
  courses = createCourses();
  ratings: Rating[] = [];
}
