/*
 * Sets up DefaultNavigationHeader for two modes that share the dark look and the titles. When
 * reading, the left side closes and the right side offers editing if onEdit is given; when
 * editing, cancel and save take both sides. The mode is not kept here: the caller switches
 * isEditing in answer to the callbacks.
 */
import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { useTranslation } from '#/i18n';

interface Props {
  goBack: () => void;
  title?: string;
  /** The small word above the title. */
  header?: string;
  /** Opens what can be done with the picture. */
  onEdit?: () => void;
  isEditing?: boolean;
  /**
   * This and the save props have an effect only while isEditing is true.
   */
  onCancel?: () => void;
  onSave?: () => void;
  saveLoading?: boolean;
}

/** The dark header over a picture. */
export function ImageScreenHeader({
  goBack,
  title,
  header = 'zelBoard',
  onEdit,
  isEditing = false,
  onCancel,
  onSave,
  saveLoading,
}: Props) {
  const { t } = useTranslation();
  // An empty title also becomes a space, which a ?? would not do, so the lower line is never an
  // empty string.
  const titles = { darkMode: true, topTitle: header, bottomTitle: title || ' ' };
  if (!isEditing) {
    return (
      <DefaultNavigationHeader
        {...titles}
        leftIsClose
        onPressLeft={goBack}
        rightIsEdit={Boolean(onEdit)}
        onPressRight={onEdit}
      />
    );
  }
  // goBack is not wired up in this branch, so while editing this header offers only cancel and
  // save.
  return (
    <DefaultNavigationHeader
      {...titles}
      actionButtonsWidth={80}
      centerPadding={0}
      leftItem={
        <CustomButton
          type="transparentDark"
          text={t('general.actions.cancel')}
          onPress={onCancel}
          style={styles.button}
        />
      }
      rightItem={
        <CustomButton
          type="transparentDarkAction"
          text={t('general.actions.save')}
          loading={saveLoading}
          onPress={onSave}
          style={styles.button}
        />
      }
    />
  );
}

// The words need the whole slot.
const styles = StyleSheet.create({ button: { paddingHorizontal: 0 } });
