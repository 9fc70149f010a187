/*
 * Pins a single submit button to the bottom edge of its parent, on a strip of 85% white. Being
 * absolutely positioned it takes no room in the layout, so content that scrolls beneath needs
 * space of its own at the end to stay reachable.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton, type BasicButtonSize } from './BasicButton';

interface Props {
  submitText?: string;
  onSubmit: () => void;
  loading?: boolean;
  disabled?: boolean;
  buttonSize?: BasicButtonSize;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Lies over the bottom of its screen with the one thing to do there. */
export function SubmitButtonBar({
  submitText,
  onSubmit,
  loading = false,
  disabled = false,
  buttonSize = 'large',
  containerStyle,
}: Props) {
  // An empty submitText gets the default word too, because || also passes over an empty string.
  const { t } = useTranslation();
  return (
    <View style={[styles.bar, containerStyle]}>
      {/* Else the list beneath shows through a button that is disabled. */}
      <View style={styles.pill}>
        <BasicButton
          size={buttonSize}
          text={submitText || t('general.actions.select')}
          buttonColor={color.azureBlue}
          textColor={color.white}
          loading={loading}
          disabled={disabled}
          onPress={onSubmit}
        />
      </View>
    </View>
  );
}

/**
 * The caller's containerStyle is applied after bar, so it can move or recolour the strip.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingVertical: 15,
    paddingHorizontal: 30,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  pill: { maxWidth: '100%', borderRadius: 30, backgroundColor: color.white },
});
