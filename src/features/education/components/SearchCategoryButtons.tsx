/*
 * Draws a row of buttons that scrolls sideways, one for each kind of search result, and marks the
 * selected one by its colours. The choice is held by the caller: a press only reports the category
 * through onSelect.
 */
import { ScrollView } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { type TextKey, useTranslation } from '#/i18n';
import type { SearchEntityType } from '../types';

/**
 * The empty string stands for all kinds at once, beside the kinds that can be searched one by one.
 */
export type SearchCategory = SearchEntityType | '';

/**
 * The order here is the order on screen. Categories also serve as React keys, so none may occur
 * twice.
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
  /**
   * Compared by strict equality, so the first button is marked only for an empty string, not for
   * undefined.
   */
  selected: SearchCategory;
  onSelect: (category: SearchCategory) => void;
}

/** Which kind of thing is searched for. */
export function SearchCategoryButtons({ selected, onSelect }: Props) {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // The student may go on typing.
      keyboardShouldPersistTaps="always"
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ gap: 7, paddingHorizontal: 10, paddingVertical: 8 }}
    >
      {CATEGORIES.map(([category, text]) => (
        <BasicButton
          key={category}
          text={t(text)}
          onPress={() => onSelect(category)}
          {...(category === selected && { buttonColor: color.azureBlue, textColor: color.white })}
        />
      ))}
    </ScrollView>
  );
}
