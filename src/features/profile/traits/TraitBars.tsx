/*
 * Draws a column for each trait: a picture on top of a bar that holds the count, with the name
 * below. The share sets the bar's height, its place in the list the color, so the caller's order
 * shows. The columns divide the width equally.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { StudentDTO } from '../types';
import { TraitDrawing, traitDrawing } from './TraitDrawing';

/**
 * One color for each place in the list, so callers should pass four traits at most.
 */
const BAR_COLORS = [
  color.zeltoraDarkBlue,
  color.zeltoraMediumDarkBlue,
  color.zeltoraMediumLightBlue,
  color.zeltoraLightBlue,
];
/**
 * With the picture of 50 and the gap of 3, a full bar takes 193 of the 210 that `space` provides.
 */
const FULL_HEIGHT = 140;
/**
 * Stands in where the record has no percentage, which gives a bar of 87.5.
 */
const UNKNOWN_SHARE = 0.625;
/** A trait that few have given still says how many. */
const LEAST_HEIGHT = 30;

interface Props {
  traits?: NonNullable<StudentDTO['topGivenCharacteristics']>;
  /** Without it as wide as there is room. */
  containerWidth?: number;
  /** Between two bars. */
  spacing?: number;
}

/** The traits that buddies gave most, each as tall as its share. */
export function TraitBars({ traits = [], containerWidth, spacing = constant.CARD_PADDING }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, { width: containerWidth, gap: spacing }]}>
      {traits.map(({ characteristic: { id, characteristicName }, count, percentage }, index) => {
        // The share is a fraction of the full height: 0.5 gives 70, while 0.1 would give 14 and is
        // raised to 30.
        const share = percentage === undefined ? UNKNOWN_SHARE : percentage || 0.75;
        const name = t.dynamic(`general.characteristics.${id}`, characteristicName);
        // From three traits on the columns are narrow, so the name breaks after its first
        // ampersand.
        return (
          <View key={id} style={styles.column}>
            <View style={styles.space}>
              <TraitDrawing name={traitDrawing(id)} size={50} color={color.monochrome} />
              <View
                style={[
                  styles.bar,
                  { height: Math.max(LEAST_HEIGHT, FULL_HEIGHT * share), backgroundColor: BAR_COLORS[index] },
                ]}
              >
                <CustomText bold color={color.white}>{`(${count})`}</CustomText>
              </View>
            </View>
            <CustomText bold size="tiny" textAlign="center">
              {traits.length < 3 ? name : name.replace(' & ', ' &\n')}
            </CustomText>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The fixed height and `flex-end` make all bars stand on one line, however tall they are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, gap: 4 },
  space: { height: 210, alignItems: 'center', justifyContent: 'flex-end', gap: 3 },
  bar: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'flex-end', padding: 5, borderRadius: 12 },
});
