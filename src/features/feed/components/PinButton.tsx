/*
 * Draws a pin button that is blue with a white icon when pinned, and dispatches a request to turn
 * that around when pressed. It holds no state: its look changes once the parent passes another
 * isPinned.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { BasicButton, type BasicButtonProps } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useTranslation } from '#/i18n';
import { ZelNowActions } from '../actions';
import type { EntityTarget } from '../types';

interface Props extends EntityTarget, Pick<BasicButtonProps, 'style'> {
  isPinned: boolean;
}

/** Keeps a post at the top of its club or event, or lets it go. */
export function PinButton({ entityId, entityType, isPinned, style }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Asks for the opposite of what is shown, so a pinned post sends important: false. The failure
  // handler travels with the action.
  const turn = () =>
    dispatch(ZelNowActions.onSetZelNowImportantRequest({ entityId, entityType, important: !isPinned }, tellFailure));
  return (
    <BasicButton
      round={false}
      style={style}
      accessibilityLabel={t(isPinned ? 'feed.unpinPost' : 'feed.pinPost')}
      buttonColor={isPinned ? color.azureBlue : undefined}
      icon={<MaterialCommunityIcons name="pin" size={20} color={isPinned ? color.white : color.gray} />}
      onPress={turn}
    />
  );
}
