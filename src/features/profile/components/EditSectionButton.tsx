/*
 * Joins `EditButton` to the 'EditProfile' route. The one `type` tells both the button what it
 * edits and the route which editor to show, and the name comes from the current user in the store,
 * so callers pass neither a name nor a handler.
 */
import type { BasicButtonProps } from '#/components/buttons/BasicButton';
import { EditButton } from '#/components/buttons/EditButton';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';

interface Props extends Pick<BasicButtonProps, 'textColor' | 'buttonColor'> {
  /** What is edited. */
  type: 'zelProfile' | 'zelBoards' | 'zelCourses' | 'zelPortfolio';
}

/** Opens the editor of one section of the own profile. */
export function EditSectionButton({ type, ...colors }: Props) {
  const navigation = useAppNavigation();
  const name = useAppSelector((state) => state.user.current.fullName);
  return (
    <EditButton {...colors} text={false} of={type} onPress={() => navigation.push('EditProfile', { type, name })} />
  );
}
