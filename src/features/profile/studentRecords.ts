/*
 * Brings student records from the service into the shapes that the app holds. Related students and
 * visitors shrink to their ids; boards become summaries for the own student and ids for a visited
 * one. Traits are brought to one form on the way, whichever the answer used.
 */
import { listOf } from '#/core/requests/listOf';
import type {
  BoardRecord,
  CharacteristicDTO,
  CurrentStudent,
  InspirationCollectionSummary,
  StudentDTO,
  VisitedStudent,
} from './types';

type GivenTrait = NonNullable<StudentDTO['topGivenCharacteristics']>[number];

/** Some answers put the trait itself where others have a record that holds it. */
function readGivenTrait(given: GivenTrait | (CharacteristicDTO & Omit<GivenTrait, 'characteristic'>)): GivenTrait {
  // A record already in the right form passes through, so reading a student twice does no harm.
  if ('characteristic' in given) return given;
  // `{ id: 5, characteristicName: 'Kind', count: 3 }` becomes `{ count: 3, characteristic: { id:
  // 5, characteristicName: 'Kind' } }`.
  const { id, characteristicName, ...rest } = given;
  return { ...rest, characteristic: { id, characteristicName } };
}

/** Whichever answer, or earlier version of the app, the record comes from. */
export function readTraits<Student extends Pick<CurrentStudent, 'topGivenCharacteristics'>>(student: Student): Student {
  const given = student.topGivenCharacteristics;
  return given ? { ...student, topGivenCharacteristics: listOf<GivenTrait>(given).map(readGivenTrait) } : student;
}

/**
 * A board without a hobby still gets a `hobby` object, with undefined fields, so readers needn't
 * check for it.
 */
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

/**
 * Visits without a visitor are dropped. Missing lists come out empty, which is why withAnswer has
 * to look at the answer itself.
 */
const studentIds = ({ relatedHobbyStudents, studentVisits }: Partial<StudentDTO>) => ({
  relatedHobbyStudents: (relatedHobbyStudents ?? []).map(({ id }) => id),
  studentVisits: (studentVisits ?? []).flatMap(({ visitor }) => (visitor ? [visitor.id] : [])),
});

/**
 * The order matters: the ids and summaries must overwrite the full lists that readTraits copies
 * along.
 */
export const toCurrentStudent = (record: Partial<StudentDTO>): CurrentStudent => ({
  ...readTraits(record),
  ...studentIds(record),
  inspirationCollections: (record.inspirationCollections ?? []).map(toCollectionSummary),
});

export const toVisitedStudent = (record: StudentDTO): VisitedStudent => ({
  ...readTraits(record),
  ...studentIds(record),
  inspirationCollections: (record.inspirationCollections ?? []).map(({ id }) => id),
});

/** For an answer that may leave out the lists: those that it lacks stay as they are. */
export function withAnswer(student: CurrentStudent, answer: Partial<StudentDTO>): CurrentStudent {
  // After the conversion a missing list looks just like an empty one, so the lists are taken out
  // of `fields` and put back only if the answer had them. An empty list in the answer does replace
  // the former one.
  const { relatedHobbyStudents, studentVisits, inspirationCollections, ...fields } = toCurrentStudent(answer);
  return {
    ...student,
    ...fields,
    ...(answer.relatedHobbyStudents && { relatedHobbyStudents }),
    ...(answer.studentVisits && { studentVisits }),
    ...(answer.inspirationCollections && { inspirationCollections }),
  };
}
