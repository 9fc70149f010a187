/*
 * Lays a BasicButton of the size `gigantic`, with an optional line of text above it, into a
 * BottomBar. It keeps no state of its own: whether the button is loading or disabled is decided by
 * the caller and passed on.
 */
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '#/components/containers/BottomBar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { BasicButton } from './BasicButton';

interface Props {
  buttonText?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  extraPadding?: boolean;
  /**
   * Left out, this reaches BottomBar as undefined, so the bar's own background is settled there
   * and not here, unlike the button's two colours.
   */
  containerBackgroundColor?: string;
  buttonColor?: string;
  textColor?: string;
  /** A word about what the press does. */
  textAbove?: string;
}

/** The one large thing to do on a screen, over its bottom. The page ends with `BOTTOM_BAR_SPACE`. */
export function ActionButtonBar({
  buttonText,
  onPress,
  loading = false,
  disabled = false,
  extraPadding,
  containerBackgroundColor,
  buttonColor = color.azureBlue,
  textColor = color.white,
  textAbove,
}: Props) {
  return (
    <BottomBar extraPadding={extraPadding} backgroundColor={containerBackgroundColor}>
      {textAbove && (
        <CustomText fontStyle="italic" textAlign="center" style={styles.above}>
          {textAbove}
        </CustomText>
      )}
      <View style={styles.button}>
        <BasicButton
          size="gigantic"
          text={buttonText}
          buttonColor={buttonColor}
          textColor={textColor}
          loading={loading}
          disabled={disabled}
          onPress={onPress}
        />
      </View>
    </BottomBar>
  );
}

/**
 * Centring keeps the pill as wide as its label needs; by default a view would stretch it over the
 * whole bar.
 */
const styles = StyleSheet.create({
  above: { marginBottom: 5 },
  button: { marginTop: 5, alignItems: 'center' },
});
