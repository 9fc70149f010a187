import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { askToDiscard } from '#/core/askToDiscard';
import { IS_NARROW } from '#/core/constants';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useTranslation } from '#/i18n';
import { FormFields } from './FormFields';

const BUTTON_WIDTH = 115;

export interface FormFrameProps {
  /** Small, over the title: what is done with the thing, as "Edit". */
  topTitle?: string;
  title: string;
  submitText?: string;
  /** For short words: less leaves more room for the title. */
  buttonWidth?: number;
  /** Missing while there is nothing to send yet. */
  onSubmit?: () => void;
  /** The form is on its way: it can be neither closed nor sent again. */
  loading?: boolean;
  /** Something else is, as a deletion. */
  locked?: boolean;
  /** Something was filled in that closing would lose, so it asks first. */
  isChanged?: boolean;
  onClose: () => void;
  darkMode?: boolean;
  children: ReactNode;
}

/** A form with its header: close at the left, send at the right, and fields that stay clear of the keyboard. */
export function FormFrame({
  topTitle,
  title,
  submitText,
  buttonWidth = BUTTON_WIDTH,
  onSubmit,
  loading = false,
  locked = false,
  isChanged = false,
  onClose,
  darkMode = false,
  children,
}: FormFrameProps) {
  const { t } = useTranslation();
  const isBusy = loading || locked;
  const close = isChanged ? () => askToDiscard(onClose) : onClose;
  // For the forms that are a screen. In a modal the header sees to it.
  useBackKey(isChanged && !isBusy ? close : undefined);
  const submit = () => {
    // What is typed while the form is on its way would be lost when it closes.
    Keyboard.dismiss();
    onSubmit?.();
  };
  return (
    <>
      <DefaultNavigationHeader
        darkMode={darkMode}
        leftIsClose
        onPressLeft={isBusy ? undefined : close}
        topTitle={topTitle}
        bottomTitle={title}
        // The title would have no room between two slots of that width.
        actionButtonsWidth={IS_NARROW ? 'auto' : onSubmit && buttonWidth}
        centerPadding={0}
        rightItem={
          onSubmit && (
            <CustomButton
              type={darkMode ? 'transparentDarkAction' : 'transparentLightAction'}
              text={submitText ?? t('general.actions.save')}
              loading={loading}
              onPress={isBusy ? undefined : submit}
            />
          )
        }
      />
      <FormFields style={[styles.fields, { pointerEvents: isBusy ? 'none' : 'auto' }]}>{children}</FormFields>
    </>
  );
}

const styles = StyleSheet.create({ fields: { padding: 10, gap: 10 } });
