import { type ReactNode, useRef } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { RevealField } from '#/components/inputs/RevealField';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { FormScrollView } from '#/platform/keyboard';

/** On the narrowest phones the title would have no room between wider ones. */
const BUTTON_WIDTH = Math.min(115, 0.3 * WINDOW_WIDTH);

/** An input that is brought into sight keeps what stands over it. */
const LABEL = 40;

export interface FormFrameProps {
  /** Small, over the title: what is done with the thing, as "Edit". */
  topTitle?: string;
  title: string;
  submitText?: string;
  /** Missing while there is nothing to send yet. */
  onSubmit?: () => void;
  /** The form is on its way: it can be neither closed nor sent again. */
  loading?: boolean;
  /** Something else is, as a deletion. */
  locked?: boolean;
  onClose: () => void;
  darkMode?: boolean;
  children: ReactNode;
}

/** A form with its header: close at the left, send at the right, and fields that stay clear of the keyboard. */
export function FormFrame({
  topTitle,
  title,
  submitText,
  onSubmit,
  loading = false,
  locked = false,
  onClose,
  darkMode = false,
  children,
}: FormFrameProps) {
  const { t } = useTranslation();
  const isBusy = loading || locked;
  const scroll = useRef<ScrollView>(null);
  const fields = useRef<View>(null);
  const reveal = (input: View) => {
    if (fields.current) input.measureLayout(fields.current, (_, top) => scroll.current?.scrollTo({ y: top - LABEL }));
  };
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
        onPressLeft={isBusy ? undefined : onClose}
        topTitle={topTitle}
        bottomTitle={title}
        actionButtonsWidth={BUTTON_WIDTH}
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
      <RevealField value={reveal}>
        <FormScrollView ref={scroll} showsVerticalScrollIndicator={false} contentContainerStyle={styles.whole}>
          <View ref={fields} style={[styles.fields, { pointerEvents: isBusy ? 'none' : 'auto' }]}>
            {children}
          </View>
        </FormScrollView>
      </RevealField>
    </>
  );
}

const styles = StyleSheet.create({ whole: { flexGrow: 1 }, fields: { flexGrow: 1, padding: 10, gap: 10 } });
