/*
 * Draws a blue button with a plus sign and the translated word for adding; it holds no state and
 * leaves it to `onPress` to open the search.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** Opens the search for one more to name. */
export function AddButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <BasicButton
      buttonColor={color.azureBlue}
      textColor={color.white}
      text={t('general.actions.add')}
      icon={<MaterialIcons name="add" size={20} color={color.white} />}
      onPress={onPress}
    />
  );
}
