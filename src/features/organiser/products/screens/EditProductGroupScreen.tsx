import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { EditedProductGroup } from '../components/EditedProductGroup';

export const EditProductGroupScreen = ({ route, navigation }: ScreenProps<'EditProductGroup'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <EditedProductGroup productGroupId={Number(route.params.productGroupId)} onClose={() => closeScreen(navigation)} />
  </ScreenContainer>
);
