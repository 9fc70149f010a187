import { type RefObject, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { Pressable as GesturePressable } from 'react-native-gesture-handler';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';
import { endOfEdit, insertMention, type MentionTarget, mentionWord } from './mentions';

export interface MentionSuggestionDTO extends MentionTarget {
  pictureUrl?: string | null;
}

interface SelectMentionBarProps {
  /** The input's text, markup included. */
  text?: string;
  /** Receives the whole new text. */
  onSelect: (text: string) => void;
  /** Gets the focus back after a choice. */
  inputRef: RefObject<TextInput | null>;
  darkMode?: boolean;
  /** For places where the gesture system swallows ordinary taps. */
  useTOGH?: boolean;
  /** A fixed list, shown whole in place of the server's. */
  selectionList?: MentionSuggestionDTO[];
}

const ROW = 41;
const MAX_HEIGHT = 5 * ROW;

/**
 * Offers students and companies while an "@" and a word are being typed. It takes its place beside the field: Android
 * scrolls nothing that hangs out of its container.
 */
export function SelectMentionBar({
  text = '',
  onSelect,
  inputRef,
  darkMode = false,
  useTOGH = false,
  selectionList,
}: SelectMentionBarProps) {
  const cursor = useCursor(text);
  const word = mentionWord(text, cursor);
  const found = useSuggestions(selectionList ? null : word);
  const suggestions = selectionList ?? found;
  if (word === null || suggestions.length === 0) return null;

  const choose = (suggestion: MentionSuggestionDTO) => {
    onSelect(insertMention(text, cursor, suggestion));
    inputRef.current?.focus();
  };
  const lineColor = darkMode ? color.gray : color.slateLight;
  const Row = useTOGH ? GesturePressable : Pressable;

  return (
    <View style={[styles.box, { backgroundColor: darkMode ? color.grayDark : color.white, borderColor: lineColor }]}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always">
        {suggestions.map((suggestion, index) => (
          <Row
            key={`${suggestion.type}-${suggestion.id}`}
            onPress={() => choose(suggestion)}
            style={[styles.row, index > 0 && { borderTopWidth: 1, height: ROW, borderColor: lineColor }]}
            accessibilityRole="button"
            accessibilityLabel={suggestion.name}
          >
            <Avatar pictureUrl={suggestion.pictureUrl} size={25} />
            <CustomText numberOfLines={1} color={darkMode ? color.white : color.grayDark} style={styles.name}>
              {suggestion.name}
            </CustomText>
          </Row>
        ))}
      </ScrollView>
    </View>
  );
}

/** Phones don't tell where a field's cursor stands, but every change of the text does. */
function useCursor(text: string) {
  const [typed, setTyped] = useState({ text, cursor: 0 });
  if (typed.text === text) return typed.cursor;
  const cursor = endOfEdit(typed.text, text);
  setTyped({ text, cursor });
  return cursor;
}

function useSuggestions(word: string | null) {
  const [suggestions, setSuggestions] = useState<MentionSuggestionDTO[]>([]);
  useEffect(() => {
    if (word === null) {
      setSuggestions([]);
      return;
    }
    const newer = new AbortController();
    apiClient
      .get<MentionSuggestionDTO[]>(url`/api/test/mentions/get?q=${word}`, { signal: newer.signal })
      .then(({ data }) => newer.signal.aborted || setSuggestions(data ?? []))
      // Without an answer the list on show is still the best there is.
      .catch(() => {});
    return () => newer.abort();
  }, [word]);
  return suggestions;
}

const styles = StyleSheet.create({
  box: { maxHeight: MAX_HEIGHT, paddingHorizontal: 5, borderTopWidth: 1, borderBottomWidth: 1 },
  row: { height: ROW - 1, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginLeft: 3 },
});
