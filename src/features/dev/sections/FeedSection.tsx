import { useEffect } from 'react';
import { useAppDispatch } from '#/core/hooks';
import { CoursesNotAsked } from '#/features/feed/spare/CoursesNotAsked';
import { CourseTopic } from '#/features/feed/spare/CourseTopic';
import { CreateZelNow } from '#/features/feed/spare/CreateZelNow';
import { InstitutionTopic } from '#/features/feed/spare/InstitutionTopic';
import { InviteCodes } from '#/features/feed/spare/InviteCodes';
import { UserActions } from '#/features/profile/actions';

const student = {
  id: 2,
  studentId: 2,
  firstName: 'Märta',
  lastName: 'Ström',
  fullName: 'Märta Ström',
  userType: 'STUDENT',
};
const institution = { id: 1, institutionName: 'Högskolan i Östra Mälardalen' };
const courses = [
  { id: 1, titleSv: 'Hållfasthetslära och maskinelement, fortsättningskurs', courseCode: 'MHÅ204', institution },
  { id: 2, titleSv: 'Envariabelanalys', institution: { id: 2, institutionName: 'Norra universitetet' } },
];
const inviteCodes = ['ÅK7P', 'X2MB', 'R9TD'].map((inviteCode, index) => ({ inviteCode, used: index === 1 }));

/** Cards that no feed holds today. */
export function FeedSection() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(UserActions.onGetCurrentUserSuccess({ ...student, inviteCodes }));
  }, [dispatch]);
  return (
    <>
      <CreateZelNow />
      <CourseTopic item={{ object: { student, course: courses[0], header: 'Går tentan att klara utan labbarna?' } }} />
      <InstitutionTopic item={{ object: { student, institution, header: 'Var äter man bäst på campus?' } }} />
      <CoursesNotAsked item={{ objects: courses }} />
      <InviteCodes />
    </>
  );
}
