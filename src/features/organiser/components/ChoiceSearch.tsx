import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { FlatList, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useSearch } from '#/core/useSearch';
import { useTranslation } from '#/i18n';
import { useHoldOnLoss } from '#/platform/window/secondTap';
import type { Choice } from '../choices';

interface Props<Item> {
  chosen: Item[];
  find: (text: string) => Promise<Item[]>;
  choiceOf: (item: Item) => Choice;
  placeholder: string;
  /** Over those who have been chosen, and over those who were found. */
  chosenTitle?: string | false;
  foundTitle: (count: number) => string;
  /** Lists who has been chosen until something is searched for. */
  showsChosen?: boolean;
  onAdd: (item: Item) => void;
  /** Without it nobody can be taken out here. */
  onRemove?: (item: Item) => void;
}

/** A search whose results can be added to a list; until something is typed, the list itself. */
export function ChoiceSearch<Item>({
  chosen,
  find,
  choiceOf,
  placeholder,
  chosenTitle,
  foundTitle,
  showsChosen = true,
  onAdd,
  onRemove,
}: Props<Item>) {
  const { t } = useTranslation();
  const { text, setText, result, loading, failed } = useSearch(find);
  const results = result ?? [];
  const isSearch = text.trim() !== '';
  const isList = !isSearch && showsChosen;
  const title = isList ? chosenTitle : isSearch && !loading && !failed && foundTitle(results.length);
  const chosenIds = chosen.map((item) => choiceOf(item).id);

  useHoldOnLoss(chosen.length);

  const control = (item: Item) => {
    const { id, name } = choiceOf(item);
    if (!chosenIds.includes(id)) {
      return (
        <BasicButton
          buttonColor={color.azureBlue}
          accessibilityLabel={`${t('general.actions.add')} ${name}`}
          icon={<MaterialIcons name="add" size={22} color={color.white} />}
          onPress={() => onAdd(item)}
        />
      );
    }
    if (!isList || !onRemove) {
      return <MaterialIcons name="check" size={22} color={color.grayWhite} style={styles.check} />;
    }
    return (
      <BasicButton
        buttonColor={color.red}
        accessibilityLabel={`${t('general.actions.remove')} ${name}`}
        icon={<MaterialIcons name="close" size={22} color={color.white} />}
        onPress={() => onRemove(item)}
      />
    );
  };

  return (
    <View style={styles.column}>
      <CustomTextInput value={text} onChange={setText} multiline={false} placeholder={placeholder} />
      {loading && <ActivityIndicator style={styles.info} />}
      {failed && <LoadFailed onRetry={() => setText(text)} />}
      {Boolean(title) && (
        <CustomText bold style={styles.info}>
          {title}
        </CustomText>
      )}
      <FlatList
        data={isList ? chosen : loading || failed ? [] : results}
        keyExtractor={(item) => String(choiceOf(item).id)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => {
          const { name, pictureUrl } = choiceOf(item);
          return (
            <View style={styles.row}>
              <Avatar pictureUrl={pictureUrl} size={40} />
              <CustomText numberOfLines={1} style={styles.name}>
                {name}
              </CustomText>
              {control(item)}
            </View>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  info: { marginVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  name: { flex: 1 },
  check: { marginHorizontal: 8 },
});
