import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ZelClubsView } from '../components/ZelClubsView';

/** The first screen of the clubs tab. */
export function ZelClubTabScreen() {
  return (
    <ScreenContainer>
      <ZelClubsView />
    </ScreenContainer>
  );
}
