/*
 * Shows a caption as text that can be expanded, or as an input with a bar for mentions. The words
 * live with the caller: the input and the bar both receive the same caption and ref, and both
 * write back through setCaption.
 */
import type { RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/**
 * Leaving editing out means reading. The flag tells the two prop types apart, so TypeScript
 * demands setCaption and captionRef only when it is true.
 */
interface ReadingProps {
  editing?: false;
  caption?: string;
  openUrl?: (url: string) => void;
}

interface EditingProps {
  editing: true;
  caption?: string;
  setCaption: (caption: string) => void;
  captionRef: RefObject<TextInput | null>;
}

/** The words under a picture, to read or to write. */
export function PostCaption(props: ReadingProps | EditingProps) {
  const { t } = useTranslation();
  const { caption = '' } = props;
  if (!props.editing) {
    // Only reading skips an empty caption; the editor must still appear so that a first one can be
    // written.
    if (!caption) return null;
    return (
      <View style={styles.box}>
        <ReadMoreText autoLink selectable numberOfLines={5} color={color.slateLight} openUrl={props.openUrl}>
          {caption}
        </ReadMoreText>
      </View>
    );
  }
  // Taken from props only here, after the check above has narrowed the type to EditingProps.
  const { setCaption, captionRef } = props;
  return (
    <View style={styles.editor}>
      <CustomTextInput
        ref={captionRef}
        mention
        darkMode
        value={caption}
        onChange={setCaption}
        placeholder={t('feed.writeDescription')}
      />
      <SelectMentionBar darkMode text={caption} onSelect={setCaption} inputRef={captionRef} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginVertical: 7, padding: 10, borderRadius: 10, backgroundColor: color.blackWhite },
  editor: { marginVertical: 7 },
});
