import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { useLeave } from '#/core/navigation/useLeave';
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
  /** The form is on its way. */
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
  const leave = useLeave({ isBusy, isChanged });
  return (
    <>
      <DefaultNavigationHeader
        darkMode={darkMode}
        leftIsClose
        onPressLeft={() => leave(onClose)}
        topTitle={topTitle}
        bottomTitle={title}
        // The title would have no room between two slots of that width.
        actionButtonsWidth={onSubmit && buttonWidth}
        centerPadding={0}
        rightItem={
          onSubmit && (
            <CustomButton
              type={darkMode ? 'transparentDarkAction' : 'transparentLightAction'}
              text={submitText ?? t('general.actions.save')}
              loading={loading}
              onPress={locked ? undefined : onSubmit}
            />
          )
        }
      />
      <FormFields isSaving={isBusy} style={styles.fields}>
        {children}
      </FormFields>
    </>
  );
}

const styles = StyleSheet.create({ fields: { padding: 10, gap: 10 } });
