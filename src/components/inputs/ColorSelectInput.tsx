/*
 * Shows the chosen colour's label in a touchable box and offers the colours as buttons in a sheet.
 * A touch on the box shows the sheet through `slideUpRef`; a touch on a button hands the new
 * choice to `setValue` and hides the sheet. The choice itself belongs to the caller, and the box
 * changes only when a new `value` comes in.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useRef } from 'react';
import { View } from 'react-native';
import { BUTTON_SIZE } from '#/components/buttons/buttonTypes';
import { ButtonSlideUp } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId, SelectionItem } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomInputViewWithTouch } from './CustomInputViewWithTouch';

export interface ColorChoice extends SelectionItem {
  color: string;
}

export interface ColorSelectInputProps {
  ref?: Ref<View>;
  data?: ColorChoice[];
  /**
   * A list, though only its first id is read.
   */
  value: SelectionId[];
  setValue?: (value: SelectionId[]) => void;
  sliderHeader?: string;
  darkMode?: boolean;
  placeholder?: string;
  header?: string;
  error?: unknown;
  errorMessage?: string;
}

/**
 * Width and height of the colour disc in each button; half of it as the radius makes the square a
 * circle.
 */
const DISC = BUTTON_SIZE.default;

/** One of a few named colours. */
export function ColorSelectInput({ data = [], value, setValue, sliderHeader, ...field }: ColorSelectInputProps) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  // Undefined for an empty `value` or an id that `data` lacks; the box then shows the placeholder.
  const chosen = data.find(({ id }) => id === value[0]);
  // Replaces the whole list by one id, so an earlier choice never lingers behind the new one. The
  // sheet closes even without a `setValue`.
  const choose = (id: SelectionId) => {
    setValue?.([id]);
    slideUpRef.current?.hide();
  };
  return (
    <>
      <CustomInputViewWithTouch
        {...field}
        value={chosen?.label}
        showValue={Boolean(chosen)}
        onPress={() => slideUpRef.current?.show()}
        icon={<MaterialIcons name="expand-more" size={22} color={field.darkMode ? color.slateLight : color.grayDark} />}
      />
      <ButtonSlideUp
        slideUpRef={slideUpRef}
        title={sliderHeader || t('general.actions.selectArea')}
        buttonTextContainerStyle={{ flex: 1, alignItems: 'center', paddingRight: 25.5 }}
        buttons={data.map(({ id, label, color: backgroundColor }) => ({
          text: label,
          type: 'cancel',
          icon: <View style={{ width: DISC, height: DISC, borderRadius: DISC / 2, marginLeft: -9, backgroundColor }} />,
          onPress: () => choose(id),
        }))}
      />
    </>
  );
}
