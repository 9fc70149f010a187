/*
 * Edits a list of texts in a sheet and hands the whole list back on submit. The list being edited
 * lives in `Editor`, which takes `selected` as its start, while the unfinished input text lives
 * one level up in `AddCustomTagsSlideUp`. Adding moves that text into the list, and nothing
 * reaches `onSelect` before submit. Cancel just hides the sheet, so the caller's list stays as it
 * was.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { BasicSlideUp } from '../sheets/BasicSlideUp';
import { type SlideUpHandle, useSlideUp } from '../sheets/SlideUpHandle';

interface EditorProps {
  /** Of the input. */
  placeholder?: string;
  /** The texts to start with. */
  selected?: string[];
  /**
   * Gets the complete list in its displayed order, not only what was added.
   */
  onSelect: (texts: string[]) => void;
  /** False for callers that close the sheet themselves, after a request. */
  closeOnSubmit?: boolean;
  submitLoading?: boolean;
  submitText?: string;
}

interface AddCustomTagsSlideUpProps extends EditorProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  subTitle?: string;
  height?: number;
}

/** A numbered list of texts of one's own. */
export function AddCustomTagsSlideUp({
  slideUpRef,
  title,
  subTitle,
  height = WINDOW_HEIGHT - 100,
  ...editor
}: AddCustomTagsSlideUpProps) {
  // Outlives the sheet: a text that was written but not added yet is there at the next opening.
  const [text, setText] = useState('');
  // Gesture, close button and backdrop are switched off, so that a stray touch can't drop the
  // edits held in `Editor`; its cancel and submit buttons call `hide` instead.
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title}
      subTitle={subTitle}
      height={height}
      gestureEnabled={false}
      showCloseButton={false}
      closeOnTouchBackdrop={false}
    >
      <Editor {...editor} text={text} setText={setText} />
    </BasicSlideUp>
  );
}

interface TextState {
  text: string;
  setText: (text: string) => void;
}

/** Mounted anew at every opening, so that it starts from the current texts and forgets cancelled ones. */
function Editor({
  placeholder,
  selected = [],
  onSelect,
  closeOnSubmit = true,
  submitLoading,
  submitText,
  text,
  setText,
}: EditorProps & TextState) {
  const { t } = useTranslation();
  // The hook throws outside a sheet, so it is called here, below `BasicSlideUp`, and not in the
  // component that draws the sheet.
  const { hide } = useSlideUp();
  // Read once at mount: a new `selected` that arrives while the sheet is open doesn't replace the
  // texts being edited.
  const [texts, setTexts] = useState(selected);
  const add = () => {
    // The new text goes first and the numbers shift: with 'a' and 'b' listed, adding 'c' shows 1.
    // c, 2. a, 3. b. The text is stored as typed, spaces around it included.
    setTexts([text, ...texts]);
    setText('');
  };
  // A text still in the input is not part of what is handed over. With `closeOnSubmit` false the
  // sheet stays up, so the caller can show `submitLoading` until its request ends.
  const submit = () => {
    onSelect(texts);
    if (closeOnSubmit) hide();
  };
  // Equal texts may stand in the list twice: the keys join position and text to keep them apart,
  // and removal compares positions, so just the tapped one goes.
  return (
    <>
      <View style={styles.row}>
        <View style={styles.input}>
          <CustomTextInput
            value={text}
            onChange={setText}
            placeholder={placeholder}
            accessibilityLabel={placeholder || t('shell.add')}
          />
        </View>
        <BasicButton
          icon={<MaterialIcons name="add" size={26} color={color.white} />}
          buttonColor={color.azureBlue}
          accessibilityLabel={t('shell.add')}
          disabled={!text.trim()}
          onPress={add}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        {texts.map((entry, index) => (
          <View key={`${index}-${entry}`} style={styles.entry}>
            <CustomText numberOfLines={10} color={color.white} style={styles.text}>
              {`${index + 1}. ${entry}`}
            </CustomText>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${t('general.actions.remove')} ${entry}`}
              hitSlop={6}
              onPress={() => setTexts(texts.filter((_, place) => place !== index))}
              style={styles.remove}
            >
              <MaterialIcons name="close" size={18} color={color.zeltoraTagColor} />
            </Pressable>
          </View>
        ))}
      </ScrollView>
      <View style={styles.bar}>
        <CancelSubmitBar onCancel={hide} onSubmit={submit} submitText={submitText} submitLoading={submitLoading} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
  column: { gap: 7, paddingVertical: 10 },
  entry: {
    minHeight: 33,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    paddingRight: 4,
    paddingVertical: 4,
    borderRadius: 16.5,
    backgroundColor: color.zeltoraTagColor,
  },
  text: { flex: 1 },
  remove: {
    width: 25,
    height: 25,
    borderRadius: 12.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  bar: { marginTop: 5, marginBottom: 10 },
});
