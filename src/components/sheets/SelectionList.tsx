import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Fragment, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { SelectionId, SelectionItem, SelectionOptions } from './selection';

interface SelectionListProps<Id extends SelectionId> extends SelectionOptions<Id> {
  selected: Id[];
  onSelect: (selected: Id[]) => void;
  error?: string | null;
  /** Needed with `maxNumToSelect`. */
  setError?: (error: string | null) => void;
  showsVerticalScrollIndicator?: boolean;
  backgroundColor?: string;
  /** Fill of selected rows and colour of the lines. */
  activeColor?: string;
  textColor?: string;
  footerComponent?: ReactNode;
}

/** Rows to tick. The selection is the parent's. */
export function SelectionList<Id extends SelectionId>({
  data = [],
  sections = [],
  selected,
  onSelect,
  multiSelect = false,
  maxNumToSelect,
  error,
  setError,
  showsVerticalScrollIndicator = true,
  backgroundColor = color.white,
  activeColor = color.slateLight,
  textColor,
  footerComponent,
}: SelectionListProps<Id>) {
  const { t } = useTranslation();
  const isSelected = (item?: SelectionItem<Id>) => item !== undefined && selected.includes(item.id);

  const press = ({ id }: SelectionItem<Id>) => {
    const chosen = selected.includes(id);
    if (!multiSelect) return onSelect(chosen ? [] : [id]);
    if (!chosen && maxNumToSelect && selected.length >= maxNumToSelect) {
      return setError?.(t('shell.chooseAtMost', { count: maxNumToSelect }));
    }
    onSelect(chosen ? selected.filter((other) => other !== id) : [...selected, id]);
    if (error) setError?.(null);
  };

  const row = (item: SelectionItem<Id>) => (
    <Pressable
      onPress={() => press(item)}
      style={[styles.row, isSelected(item) && { backgroundColor: activeColor }]}
      accessibilityRole={multiSelect ? 'checkbox' : 'radio'}
      accessibilityLabel={item.label}
      aria-checked={isSelected(item)}
    >
      <CustomText numberOfLines={1} color={textColor}>
        {item.label}
      </CustomText>
      {isSelected(item) && (
        <View style={styles.mark}>
          <MaterialIcons name="check" size={16} color={color.white} />
        </View>
      )}
    </Pressable>
  );

  if (sections.length > 0) {
    return (
      <ScrollView showsVerticalScrollIndicator={false}>
        {sections.map((section, index) => (
          <View key={section.title} style={index > 0 && styles.nextSection}>
            <View style={styles.header}>
              <CustomText bold color={color.white} numberOfLines={1}>
                {section.title}
              </CustomText>
            </View>
            {section.data.map((item, place) => (
              <Fragment key={item.id}>
                {place > 0 && <View style={[styles.line, { backgroundColor: color.slateLight }]} />}
                {row(item)}
              </Fragment>
            ))}
          </View>
        ))}
        {footerComponent}
      </ScrollView>
    );
  }

  // A line beside a selected row would cut into its fill.
  const line = (above?: SelectionItem<Id>, below?: SelectionItem<Id>) => (
    <View
      style={[styles.line, { backgroundColor: isSelected(above) || isSelected(below) ? backgroundColor : activeColor }]}
    />
  );
  return (
    <ScrollView showsVerticalScrollIndicator={showsVerticalScrollIndicator} style={{ backgroundColor }}>
      {line(data[0])}
      {data.map((item, index) => (
        <Fragment key={item.id}>
          {row(item)}
          {line(item, data[index + 1])}
        </Fragment>
      ))}
      {footerComponent}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Clear of the mark, and still room for a year in the narrowest of three lists.
  row: { paddingVertical: 10, paddingHorizontal: '10%', alignItems: 'center', justifyContent: 'center' },
  mark: {
    position: 'absolute',
    right: 7,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
  line: { height: 1 },
  nextSection: { marginTop: 10 },
  header: {
    height: 40,
    paddingHorizontal: 15,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.grayDark,
  },
});
