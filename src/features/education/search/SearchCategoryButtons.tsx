/*
 * Draws a sideways scrolling row of buttons, one per category, and reports the pressed one to the
 * parent. The choice itself lives with the parent, which hands it back as the selected category to
 * be coloured. When the row is laid out, it scrolls to the selected button.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { type TextKey, useTranslation } from '#/i18n';
import type { SearchEntityType } from '../types';

/**
 * The empty string stands for all kinds; useSearchResults turns it into an empty list of entity
 * types.
 */
export type SearchCategory = SearchEntityType | '';

/**
 * The order here is the order on screen. The category is also the React key, so it may appear
 * once.
 */
const CATEGORIES: [category: SearchCategory, text: TextKey][] = [
  ['', 'searchScreen.all'],
  ['STUDENT', 'searchScreen.students'],
  ['ZEL_CLUB', 'searchScreen.zelClubs'],
  ['ZEL_EVENT', 'searchScreen.zelEvents'],
  ['COURSE', 'searchScreen.courses'],
  ['INSTITUTION', 'searchScreen.universities'],
  ['COMPANY', 'searchScreen.companies'],
];

interface Props {
  selected: SearchCategory;
  onSelect: (category: SearchCategory) => void;
}

/** Which kind of thing is searched for. */
export function SearchCategoryButtons({ selected, onSelect }: Props) {
  const { t } = useTranslation();
  const scroller = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      // The student may go on typing.
      keyboardShouldPersistTaps="always"
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ gap: 7, paddingHorizontal: 10, paddingVertical: 8 }}
    >
      {CATEGORIES.map(([category, text]) => (
        <View
          key={category}
          // They come back with the next text, and what was chosen must be in sight.
          onLayout={({ nativeEvent: { layout } }) => {
            // Subtracting 10 leaves the row's side padding visible: a button at x = 250 scrolls to
            // 240, and the first one, at 10, to 0.
            if (category === selected) scroller.current?.scrollTo({ x: layout.x - 10, animated: false });
          }}
        >
          <BasicButton
            text={t(text)}
            onPress={() => onSelect(category)}
            {...(category === selected && { buttonColor: color.azureBlue, textColor: color.white })}
          />
        </View>
      ))}
    </ScrollView>
  );
}
