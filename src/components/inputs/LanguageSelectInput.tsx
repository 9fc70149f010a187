import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import { Pressable } from 'react-native';
import { FlagIcon } from '#/components/icons/FlagIcon';
import { ButtonSlideUp } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId, SelectionItem } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { SUPPORTED_LANGUAGES } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { CustomInputViewWithTouch } from './CustomInputViewWithTouch';

interface LanguageSelectInputProps {
  data?: SelectionItem[];
  value: SelectionId[];
  /** The caller switches the language. */
  setValue?: (value: SelectionId[]) => void;
  sliderHeader?: string;
  darkMode?: boolean;
  /** A flag alone in place of the field. */
  mini?: boolean;
  /** Keeps the flag from opening the choice. */
  disabled?: boolean;
}

/** A phone in a third language shows the Swedish texts. */
const countryOf = (language: SelectionId) => (language === 'en' ? 'GB' : 'SE');

export function LanguageSelectInput({
  data = [],
  value,
  setValue,
  sliderHeader,
  darkMode = false,
  mini = false,
  disabled = false,
}: LanguageSelectInputProps) {
  const { t, language } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const open = () => slideUpRef.current?.show();
  const choose = (id: SelectionId) => {
    setValue?.([id]);
    slideUpRef.current?.hide();
  };
  const opens = !disabled && (data.length > 1 || !data.some(({ id }) => id === value[0]));
  return (
    <>
      {mini ? (
        <Pressable
          onPress={open}
          disabled={!opens}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel={t('languageSelector.title')}
        >
          <FlagIcon country={countryOf(language)} size={25} />
        </Pressable>
      ) : (
        <CustomInputViewWithTouch
          header={t('languageSelector.title')}
          value={SUPPORTED_LANGUAGES.find(({ id }) => id === value[0])?.label}
          showValue
          darkMode={darkMode}
          onPress={open}
          icon={<MaterialIcons name="expand-more" size={22} color={darkMode ? color.slateLight : color.grayDark} />}
        />
      )}
      <ButtonSlideUp
        slideUpRef={slideUpRef}
        title={sliderHeader || t('general.actions.selectArea')}
        buttons={data.map(({ id, label }) => ({
          text: label,
          type: 'cancel',
          icon: <FlagIcon country={countryOf(id)} size={22} />,
          onPress: () => choose(id),
        }))}
      />
    </>
  );
}
