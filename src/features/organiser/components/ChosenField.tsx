import { type ReactNode, type RefObject, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { type FieldProps, useField } from '#/components/inputs/useField';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { Choice } from '../choices';

interface Picker<Item> {
  slideUpRef: RefObject<SlideUpHandle | null>;
  chosen: Item[];
  add: (item: Item) => void;
  remove: (item: Item) => void;
}

interface Props<Item, Values extends FieldValues> extends FieldProps<Values> {
  header: string;
  placeholder: string;
  choiceOf: (item: Item) => Choice;
  /** The sheet in which one chooses. */
  renderPicker: (picker: Picker<Item>) => ReactNode;
}

/** The pictures of whom or what has been chosen; a touch opens the sheet that changes it. */
export function ChosenField<Item, Values extends FieldValues>({
  header,
  placeholder,
  choiceOf,
  renderPicker,
  ...input
}: Props<Item, Values>) {
  const slideUpRef = useRef<SlideUpHandle>(null);
  const field = useField<Item[], Values>(input);
  const chosen = field.value;
  const choices = chosen.map(choiceOf);
  const remove = (item: Item) => field.onChange(chosen.filter((other) => choiceOf(other).id !== choiceOf(item).id));
  return (
    <>
      <CustomInputViewWithTouch
        ref={field.boxRef}
        darkMode
        header={header}
        placeholder={placeholder}
        value={choices.map(({ name }) => name).join(', ')}
        showValue={choices.length > 0}
        error={field.error}
        errorMessage={field.errorMessage}
        onPress={() => slideUpRef.current?.show()}
      >
        {choices.length > 0 ? (
          <View style={styles.row}>
            {choices.map(({ id, pictureUrl }) => (
              <Avatar key={id} pictureUrl={pictureUrl} size={40} />
            ))}
          </View>
        ) : undefined}
      </CustomInputViewWithTouch>
      {renderPicker({ slideUpRef, chosen, add: (item) => field.onChange([...chosen, item]), remove })}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 } });
