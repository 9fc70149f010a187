/*
 * Shows a number between a minus and a plus button and reports presses through callbacks. It keeps
 * no count of its own: the parent works out the new number and hands it back as `count`. The
 * limits come from the parent too.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  count: number;
  onSubtract: () => void;
  onAdd: () => void;
  /**
   * Nothing here compares `count` with zero, so the caller must set this when no more can be taken
   * away.
   */
  subtractIsDisabled: boolean;
  addIsDisabled: boolean;
  /** The change is on its way. */
  subtracting?: boolean;
  /**
   * Concerns the plus button alone; to hold back the minus button during a change, the caller sets
   * `subtractIsDisabled` as well.
   */
  adding?: boolean;
}

/** How many, with one fewer and one more beside it. */
export function QuantityStepper(props: Props) {
  const { t } = useTranslation();
  const { count, onSubtract, onAdd, subtractIsDisabled, addIsDisabled, subtracting, adding } = props;
  return (
    <View style={styles.row}>
      <CustomButton
        round
        type="blue"
        iconLeft={<MaterialCommunityIcons name="minus" size={22} color={color.white} />}
        accessibilityLabel={t('zelProduct.oneFewer')}
        loading={subtracting}
        disabled={subtractIsDisabled}
        onPress={onSubtract}
      />
      <View accessibilityLiveRegion="polite" style={styles.count}>
        <CustomText bold size="large">
          {String(count)}
        </CustomText>
      </View>
      <CustomButton
        round
        type="blue"
        iconLeft={<MaterialCommunityIcons name="plus" size={22} color={color.white} />}
        accessibilityLabel={t('zelProduct.oneMore')}
        loading={adding}
        disabled={addIsDisabled}
        onPress={onAdd}
      />
    </View>
  );
}

/**
 * The least width of the count keeps the buttons in place as the number changes, for as long as it
 * fits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  count: {
    minWidth: 45,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: color.slateLight,
  },
});
