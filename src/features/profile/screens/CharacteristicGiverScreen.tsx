import { usePages } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '../actions';
import { StudentPages } from '../components/StudentPages';

/** Who gave a student traits. */
export function CharacteristicGiverScreen({ route }: ScreenProps<'CharacteristicGivers'>) {
  const pages = usePages(UserActions.onGetCharacteristicGiversRequest, {
    studentId: route.params?.studentId,
    size: 30,
  });
  return <StudentPages pages={pages} idOf={({ id }) => id} />;
}
