import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  dotsLength: number;
  activeDotIndex: number;
  inactiveDotColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets the dots lead to their pages, for those who can't swipe. */
  onPressDot?: (index: number) => void;
}

/** The page dots under a carousel. */
export function CustomPagination({
  dotsLength,
  activeDotIndex,
  inactiveDotColor = color.slateLight,
  containerStyle,
  onPressDot,
}: Props) {
  const { t } = useTranslation();
  const dot = (index: number) => [
    styles.dot,
    { backgroundColor: index === activeDotIndex ? color.azureBlue : inactiveDotColor },
  ];
  return (
    <View accessibilityRole={onPressDot && 'tablist'} style={[styles.row, containerStyle]}>
      {Array.from({ length: dotsLength }, (_, index) =>
        onPressDot ? (
          <Pressable
            key={index}
            hitSlop={7}
            accessibilityRole="tab"
            accessibilityLabel={t('shell.page', { count: index + 1 })}
            aria-selected={index === activeDotIndex}
            onPress={() => onPressDot(index)}
            style={dot(index)}
          />
        ) : (
          <View key={index} style={dot(index)} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 15, marginBottom: 5 },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 7 },
});
