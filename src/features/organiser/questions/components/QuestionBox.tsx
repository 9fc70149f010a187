import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { QuestionForm } from '../questionForm';
import { ChoicesField } from './ChoicesField';

interface Props {
  control: Control<QuestionForm>;
  /** Its place in the form. */
  index: number;
  darkMode: boolean;
  /** Missing where there is no place to go to. */
  onMoveUp?: () => void;
  onMoveDown?: () => void;
  onRemove: () => void;
}

/** One question to the buyers of a ticket. */
export function QuestionBox({ control, index, darkMode, onMoveUp, onMoveDown, onRemove }: Props) {
  const { t } = useTranslation();
  const name = `questions.${index}` as const;
  const [questionType] = useFieldValue(control, `${name}.questionType`) ?? [];
  const title = `${t('ticket.edit.question')} ${index + 1}`;
  const mover = (icon: 'expand-less' | 'expand-more', label: string, onPress?: () => void) => (
    // Each has its own place, also where the other is missing: a second tap must hit the same one.
    <View style={styles.place}>
      {onPress && (
        <BasicButton
          buttonColor={darkMode ? color.grayDark : color.slateLight}
          icon={<MaterialIcons name={icon} size={26} color={darkMode ? color.white : color.grayDark} />}
          accessibilityLabel={`${label}: ${title}`}
          onPress={onPress}
        />
      )}
    </View>
  );
  return (
    <View style={[styles.box, { backgroundColor: darkMode ? color.blackLight : color.white }]}>
      <View style={styles.row}>
        <CustomText bold size="large" color={darkMode ? color.slateLight : color.grayDark} style={styles.title}>
          {title}
        </CustomText>
        {mover('expand-less', t('shell.moveUp'), onMoveUp)}
        {mover('expand-more', t('shell.moveDown'), onMoveDown)}
        <BasicButton
          buttonColor={color.red}
          icon={<MaterialIcons name="delete" size={22} color={color.white} />}
          accessibilityLabel={`${t('general.actions.remove')}: ${title}`}
          onPress={onRemove}
        />
      </View>
      <FormTextInput
        control={control}
        name={`${name}.questionText`}
        darkMode={darkMode}
        header={t('ticket.edit.questionTitle')}
        placeholder={t('ticket.edit.questionPlaceholder')}
      />
      <FormSwitchInput
        control={control}
        name={`${name}.mandatory`}
        darkMode={darkMode}
        header={t('ticket.edit.mandatory')}
      />
      <FormSelectInput
        control={control}
        name={`${name}.questionType`}
        darkMode={darkMode}
        header={t('ticket.edit.answerTypeTitle')}
        placeholder={t('ticket.edit.answerTypePlaceholder')}
        slideUpHeader={t('ticket.edit.answerTypeTitle')}
        data={[
          { id: 'STRING', label: t('ticket.edit.answerTypeText') },
          { id: 'ONE_CHOICE', label: t('ticket.edit.answerTypeSingleChoice') },
          { id: 'MULTI_CHOICE', label: t('ticket.edit.answerTypeMultipleChoice') },
        ]}
      />
      {questionType && questionType !== 'STRING' && (
        <ChoicesField control={control} name={`${name}.choices`} darkMode={darkMode} />
      )}
    </View>
  );
}

const side = constant.BUTTON_HEIGHTS.medium + 4;

const styles = StyleSheet.create({
  box: { gap: 10, padding: 10, borderRadius: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1 },
  place: { width: side, height: side },
});
