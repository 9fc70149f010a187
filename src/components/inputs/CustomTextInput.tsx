import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Ref, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { growingField } from './growingField';
import { InputError } from './InputError';
import { MentionField } from './mentions/MentionField';

type FieldBehaviour = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'keyboardType'
  | 'maxLength'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'scrollEnabled'
>;

/** The field's label for screen readers is its header, or else its placeholder. */
export interface CustomTextInputProps extends FieldBehaviour {
  ref?: Ref<TextInput>;
  value?: string;
  onChange?: (value: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  placeholder?: string;
  header?: string;
  multiline?: boolean;
  /** Hides the typed text, with a button that shows it. */
  secure?: boolean;
  disabled?: boolean;
  /** Anything truthy turns the border red. */
  error?: unknown;
  errorMessage?: string;
  darkMode?: boolean;
  textColor?: string;
  backgroundColor?: string;
  defaultBorderColor?: string;
  /** Of the border while one writes; without it the border stays as it is. */
  activeBorderColor?: string;
  border?: boolean;
  borderRadius?: number;
  height?: number;
  /** A field that grows with its text scrolls from here on. */
  maxLines?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
  autoFocus?: boolean;
  /** Another key replaces the field by a fresh one. */
  setKey?: string | number;
  /** Mentions stay in the value as markup and show as names. */
  mention?: boolean;
}

/** Without these, keyboards begin an address with a capital and mend its spelling. */
const EMAIL = { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'email' } as const;

const LINE_HEIGHT = 21;
const BORDER = 1.5;

export function CustomTextInput({
  ref,
  value,
  onChange,
  onFocus,
  onBlur,
  placeholder,
  header,
  multiline = true,
  secure = false,
  disabled = false,
  error,
  errorMessage,
  darkMode = false,
  textColor = color.grayDark,
  backgroundColor = color.whiteShadeDark,
  defaultBorderColor = darkMode ? color.grayDark : color.whiteShadeDark,
  activeBorderColor = defaultBorderColor,
  border = true,
  borderRadius = 12,
  height,
  maxLines,
  paddingHorizontal = 8,
  // Makes it as high as a field to choose from.
  paddingVertical = 9.5,
  autoFocus,
  setKey,
  mention = false,
  accessibilityLabel = header || placeholder,
  scrollEnabled = Boolean(maxLines),
  ...behaviour
}: CustomTextInputProps) {
  const { t } = useTranslation();
  const [hidden, setHidden] = useState(secure);
  const [focused, setFocused] = useState(false);
  const ink = darkMode ? color.slateLight : textColor;
  // A field of several lines can't hide its text.
  const severalLines = multiline && !secure;

  const boxStyle = {
    height,
    maxHeight: maxLines && maxLines * LINE_HEIGHT + 2 * (paddingVertical + BORDER),
    borderRadius,
    borderWidth: border ? BORDER : 0,
    borderColor: error ? color.red : focused ? activeBorderColor : defaultBorderColor,
    backgroundColor: darkMode ? color.grayDark : backgroundColor,
  };
  const textStyle = [styles.text, { color: ink, paddingHorizontal, paddingVertical }];
  const shared = {
    ref,
    placeholder,
    autoFocus,
    accessibilityLabel,
    editable: !disabled,
    onFocus: () => {
      setFocused(true);
      onFocus?.();
    },
    onBlur: () => {
      setFocused(false);
      onBlur?.();
    },
  };

  if (mention) {
    return (
      <View>
        <MentionField {...shared} value={value ?? ''} onChange={onChange} boxStyle={boxStyle} textStyle={textStyle} />
        <InputError message={errorMessage} margin={paddingHorizontal} />
      </View>
    );
  }
  return (
    <View>
      {header ? (
        <CustomText size="medium" bold color={ink} style={{ marginLeft: paddingHorizontal }}>
          {header}
        </CustomText>
      ) : null}
      <View>
        <TextInput
          key={setKey}
          {...shared}
          {...(behaviour.keyboardType === 'email-address' && EMAIL)}
          {...behaviour}
          {...(severalLines && growingField)}
          value={value}
          // A number is typed over the 0 that a field begins with, not beside it.
          selectTextOnFocus={value === '0'}
          onChangeText={onChange}
          multiline={severalLines}
          scrollEnabled={scrollEnabled}
          secureTextEntry={hidden}
          placeholderTextColor={color.grayWhite}
          selectionColor={color.azureBlue}
          style={[severalLines && growingField.style, boxStyle, textStyle, secure && styles.besideToggle]}
        />
        {secure && (
          <Pressable
            onPress={() => setHidden(!hidden)}
            hitSlop={8}
            style={styles.toggle}
            accessibilityRole="button"
            accessibilityLabel={t(hidden ? 'general.actions.show' : 'general.actions.hide')}
          >
            <MaterialCommunityIcons name={hidden ? 'eye' : 'eye-off'} size={21} color={color.grayWhite} />
          </Pressable>
        )}
      </View>
      <InputError message={errorMessage} margin={paddingHorizontal} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: LINE_HEIGHT, textAlignVertical: 'center', outlineWidth: 0, outlineStyle: 'solid' },
  besideToggle: { paddingRight: 36 },
  toggle: { position: 'absolute', right: 8, top: 0, bottom: 0, justifyContent: 'center' },
});
