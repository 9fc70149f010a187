import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { useCloseScreen } from '#/core/navigation/useCloseScreen';
import { EditedProductGroup } from '../components/EditedProductGroup';

export const EditProductGroupScreen = ({ route }: ScreenProps<'EditProductGroup'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <EditedProductGroup productGroupId={Number(route.params.productGroupId)} onClose={useCloseScreen()} />
  </ScreenContainer>
);
