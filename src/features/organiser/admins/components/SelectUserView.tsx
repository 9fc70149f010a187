import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { url } from '#/core/requests/url';
import type { Page } from '#/core/usePages';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { studentChoice } from '../../choices';
import { ChoiceSearch } from '../../components/ChoiceSearch';
import { confirmRemoveAdmin } from '../confirmRemoveAdmin';

interface Props {
  /** Who has been chosen already. */
  admins?: StudentSmallDTO[];
  onAddAdmin: (student: StudentSmallDTO) => void;
  /** Without it nobody can be removed here. */
  onDeleteAdmin?: (student: StudentSmallDTO) => void;
  /** They are to run a club; otherwise they promote an event. */
  isClub?: boolean;
  /** Lists who has been chosen until something is searched for. */
  showCurrentAdmins?: boolean;
}

async function findStudents(text: string) {
  const { data } = await apiClient.get<Page<StudentSmallDTO>>(url`/api/student/search2?q=${text}&page=0&size=40`);
  return listOf<StudentSmallDTO>(data.content);
}

/** A search for students who are to run a club or promote an event. */
export function SelectUserView({
  admins = [],
  onAddAdmin,
  onDeleteAdmin,
  isClub = false,
  showCurrentAdmins = true,
}: Props) {
  const { t } = useTranslation();
  const remove = (student: StudentSmallDTO) => {
    const onRemove = () => onDeleteAdmin?.(student);
    confirmRemoveAdmin({ admins, studentId: student.studentId, isClub, onRemove });
  };
  return (
    <ChoiceSearch
      chosen={admins}
      find={findStudents}
      choiceOf={studentChoice}
      placeholder={t('SelectUserSlideUp.inputPlaceholder')}
      chosenTitle={
        admins.length > 0 && t(isClub ? 'SelectUserSlideUp.currentZelOwners' : 'SelectUserSlideUp.currentZelPromoters')
      }
      foundTitle={() => t('SelectUserSlideUp.searchResults')}
      showsChosen={showCurrentAdmins}
      onAdd={onAddAdmin}
      onRemove={onDeleteAdmin && remove}
    />
  );
}
