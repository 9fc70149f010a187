import type { BoardRecord, CurrentStudent, InspirationCollectionSummary, StudentDTO, VisitedStudent } from './types';

export const toCollectionSummary = ({
  id,
  title,
  caption,
  hobby,
  inspirations,
}: BoardRecord): InspirationCollectionSummary => ({
  id,
  title,
  caption,
  hobby: { hobbyId: hobby?.hobbyId, hobbyName: hobby?.hobbyName },
  inspirations: (inspirations ?? []).map((picture) => ({ id: picture.id, image: picture.image })),
});

const studentIds = ({ relatedHobbyStudents, studentVisits }: Partial<StudentDTO>) => ({
  relatedHobbyStudents: (relatedHobbyStudents ?? []).map(({ id }) => id),
  studentVisits: (studentVisits ?? []).flatMap(({ visitor }) => (visitor ? [visitor.id] : [])),
});

export const toCurrentStudent = (record: Partial<StudentDTO>): CurrentStudent => ({
  ...record,
  ...studentIds(record),
  inspirationCollections: (record.inspirationCollections ?? []).map(toCollectionSummary),
});

export const toVisitedStudent = (record: StudentDTO): VisitedStudent => ({
  ...record,
  ...studentIds(record),
  inspirationCollections: (record.inspirationCollections ?? []).map(({ id }) => id),
});

/** For an answer that may leave out the lists: those that it lacks stay as they are. */
export function withAnswer(student: CurrentStudent, answer: Partial<StudentDTO>): CurrentStudent {
  const { relatedHobbyStudents, studentVisits, inspirationCollections, ...fields } = toCurrentStudent(answer);
  return {
    ...student,
    ...fields,
    ...(answer.relatedHobbyStudents && { relatedHobbyStudents }),
    ...(answer.studentVisits && { studentVisits }),
    ...(answer.inspirationCollections && { inspirationCollections }),
  };
}
