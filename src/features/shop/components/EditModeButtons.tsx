import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';

interface Props {
  isEdit: boolean;
  setEdit: (isEdit: boolean) => void;
  onAdd?: () => void;
}

/** For those who run a shop: to edit what it sells, and to add to it. */
export const EditModeButtons = ({ isEdit, setEdit, onAdd }: Props) => (
  <View style={styles.row}>
    {isEdit ? (
      <CustomButton round type="blue" iconType="verify" onPress={() => setEdit(false)} />
    ) : (
      <>
        <CustomButton round type="white" iconType="edit" onPress={() => setEdit(true)} />
        {onAdd && <CustomButton round type="blue" iconType="add" onPress={onAdd} />}
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
