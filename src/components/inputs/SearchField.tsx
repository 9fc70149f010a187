import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { textFont } from '#/components/text/textFont';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  searchValue: string;
  setSearchValue: (text: string) => void;
  containerColor?: string;
}

export function SearchField({ searchValue, setSearchValue, containerColor = color.white }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, { backgroundColor: containerColor }]}>
      <MaterialIcons name="search" size={30} color={color.slate} />
      <TextInput
        value={searchValue}
        onChangeText={setSearchValue}
        accessibilityLabel={t('general.actions.search')}
        placeholder={t('general.actions.search')}
        placeholderTextColor={color.slate}
        selectionColor={color.azureBlue}
        style={styles.field}
      />
      {searchValue !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('shell.clear')}
          hitSlop={10}
          onPress={() => setSearchValue('')}
        >
          <MaterialIcons name="clear" size={20} color={color.slate} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 42,
    borderRadius: 21,
    paddingHorizontal: 10,
  },
  field: {
    flex: 1,
    height: 42,
    // Android's own would cut enlarged texts.
    paddingVertical: 0,
    fontSize: 16,
    fontFamily: textFont,
    color: color.gray,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
