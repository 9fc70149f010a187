/*
 * Lists the students who gave traits to the one named in the route, with usePages fetching them
 * and StudentPages drawing them.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { UserActions } from '../actions';
import { StudentPages } from '../components/StudentPages';

/**
 * Goes to the request and to the list, which must agree.
 */
const PAGE_SIZE = 30;

/** Who gave a student traits. */
export function CharacteristicGiverScreen({ route }: ScreenProps<'CharacteristicGivers'>) {
  const pages = usePages(UserActions.onGetCharacteristicGiversRequest, {
    studentId: route.params.studentId,
    size: PAGE_SIZE,
  });
  return <StudentPages pages={pages} pageSize={PAGE_SIZE} idOf={({ id }) => id} />;
}
