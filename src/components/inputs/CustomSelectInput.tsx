/*
 * Shows the chosen options in a touchable box and opens a sheet to change them. Options come as a
 * flat list, in sections, or both; the labels in the box are looked up there from the ids in
 * `value`. A single choice appears as text, several as chips. The sheet reports a new list of ids
 * to `setValue`, and the caller has to pass it back for the box to change.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useRef } from 'react';
import type { View } from 'react-native';
import { MetadataList } from '#/components/chips/MetadataList';
import { SelectGenericSlideUp } from '#/components/sheets/SelectGenericSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId, SelectionItem, SelectionSection } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomInputViewWithTouch } from './CustomInputViewWithTouch';

export interface CustomSelectInputProps<Id extends SelectionId = SelectionId> {
  ref?: Ref<View>;
  /** Always a list, also of a single choice. */
  value: Id[];
  setValue?: (value: Id[]) => void;
  data?: SelectionItem<Id>[];
  sections?: SelectionSection<Id>[];
  multiSelect?: boolean;
  placeholder?: string;
  header?: string;
  sliderHeader?: string;
  slideUpSubTitle?: string;
  onPressSlideUpSubTitle?: () => void;
  submitText?: string;
  /** The options can be read but not changed. */
  preview?: boolean;
  allowEmpty?: boolean;
  disabled?: boolean;
  error?: unknown;
  errorMessage?: string;
  darkMode?: boolean;
  textColor?: string;
  backgroundColor?: string;
  padding?: number;
}

/** A choice from a list, made in a sheet. */
export function CustomSelectInput<Id extends SelectionId>({
  value,
  setValue,
  data = [],
  sections = [],
  multiSelect = false,
  placeholder,
  sliderHeader,
  slideUpSubTitle,
  onPressSlideUpSubTitle,
  submitText,
  preview,
  allowEmpty,
  disabled = false,
  ...box
}: CustomSelectInputProps<Id>) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  // A single choice looks at the first id only: [4, 7] marks 4 alone, while `multiSelect` marks
  // both.
  const isChosen = ({ id }: SelectionItem<Id>) => (multiSelect ? value.includes(id) : value[0] === id);
  const fromData = data.filter(isChosen);
  // Filtering the options, not the ids, puts the labels in the options' order and leaves out ids
  // without an option. If none is left, the placeholder shows.
  const fromSections = sections.flatMap((section) => section.data).filter(isChosen);
  // A match in the sections wins; the flat list counts only when they hold none.
  const chosen = fromSections.length > 0 ? fromSections : fromData;
  // There is nothing to choose while the only option is taken.
  const opens = !disabled && (data.length > 1 || fromData.length === 0);
  // Checks `opens` itself because the chips call it too, and the box's `disabled` doesn't cover
  // their own press handler. One option that is chosen gives false; the same option not yet chosen
  // gives true.
  const open = () => opens && slideUpRef.current?.show();

  // Chips replace both the text and the arrow. The child must be undefined otherwise, since the
  // box falls back to its text only for null or undefined.
  return (
    <>
      <CustomInputViewWithTouch
        {...box}
        value={chosen.map(({ label }) => label).join(', ')}
        placeholder={placeholder}
        showValue={chosen.length > 0}
        onPress={open}
        disabled={!opens}
        icon={
          opens && !(multiSelect && chosen.length > 0) ? (
            <MaterialIcons name="expand-more" size={22} color={box.darkMode ? color.slateLight : color.grayDark} />
          ) : null
        }
      >
        {multiSelect && chosen.length > 0 ? <MetadataList data={chosen} onPressItem={open} /> : undefined}
      </CustomInputViewWithTouch>
      <SelectGenericSlideUp
        slideUpRef={slideUpRef}
        title={sliderHeader || t('general.actions.selectArea')}
        subTitle={slideUpSubTitle}
        onPressSubTitle={onPressSlideUpSubTitle}
        data={data}
        sections={sections}
        selected={value}
        onSelect={(selected) => setValue?.(selected)}
        multiSelect={multiSelect}
        submitText={submitText}
        preview={preview}
        allowEmpty={allowEmpty}
      />
    </>
  );
}
