import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { type FieldProps, useField } from '#/components/inputs/useField';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { useHoldOnLoss } from '#/platform/window/secondTap';

interface Props<Values extends FieldValues> extends FieldProps<Values> {
  darkMode: boolean;
}

/** What the answer to a question is chosen from. */
export function ChoicesField<Values extends FieldValues>({ darkMode, ...input }: Props<Values>) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const { value, onChange, error, errorMessage, ref } = useField<string[], Values>(input);
  // What is being typed is the form's last choice already: no way out of the form loses it unasked.
  const choices = text.trim() ? value.slice(0, -1) : value;
  useHoldOnLoss(choices.length);
  const type = (typed: string) => {
    setText(typed);
    onChange(typed.trim() ? [...choices, typed.trim()] : choices);
  };
  const add = () => {
    // Once is enough.
    if (choices.includes(text.trim())) onChange(choices);
    setText('');
  };
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <View style={styles.wide}>
          <CustomTextInput
            ref={ref}
            value={text}
            onChange={type}
            onSubmitEditing={add}
            onBlur={add}
            multiline={false}
            darkMode={darkMode}
            header={t('ticket.edit.enterOptionTitle')}
            placeholder={t('ticket.edit.enterOptionPlaceholder')}
            error={error}
            errorMessage={errorMessage}
          />
        </View>
        <BasicButton
          buttonColor={color.azureBlue}
          icon={<MaterialIcons name="add" size={24} color={color.white} />}
          accessibilityLabel={`${t('general.actions.add')}: ${t('ticket.edit.enterOptionTitle')}`}
          onPress={add}
          style={styles.add}
        />
      </View>
      {choices.map((choice, place) => (
        <View
          key={place}
          style={[styles.row, styles.choice, { backgroundColor: darkMode ? color.blackWhite : color.whiteShadeDark }]}
        >
          <CustomText numberOfLines={10} color={darkMode ? color.slateLight : color.grayDark} style={styles.wide}>
            {choice}
          </CustomText>
          <BasicButton
            size="small"
            buttonColor={color.red}
            icon={<MaterialIcons name="close" size={18} color={color.white} />}
            accessibilityLabel={`${t('general.actions.remove')}: ${choice}`}
            onPress={() => onChange(value.filter((_, other) => other !== place))}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 5 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  // A link has no place to break, and its row is no wider for it.
  wide: { flex: 1, minWidth: 0 },
  // Beside the field, under its label.
  add: { marginTop: 17 },
  choice: { alignItems: 'center', padding: 8, borderRadius: 12 },
});
