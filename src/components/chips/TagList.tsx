import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';

interface Tag {
  id: number;
  name: string;
  active?: boolean;
}

interface Props {
  data: Tag[];
  /** Makes the chips pressable. */
  onPressTag?: (id: number) => void;
  activeColor?: string;
  inactiveColor?: string;
  horizontal?: boolean;
  shadow?: boolean;
  size?: 'default' | 'small';
}

/** Pill chips that can be toggled. */
export function TagList({
  data,
  onPressTag,
  activeColor = color.zeltoraMediumDarkBlue,
  inactiveColor = color.whiteShade,
  horizontal = false,
  shadow = true,
  size = 'default',
}: Props) {
  const height = size === 'small' ? 25 : 30;
  const chip = ({ id, name, active = false }: Tag) => {
    const look = [styles.chip, shadow && styles.shadow];
    const text = (
      <CustomText size="medium" color={active ? color.white : undefined}>
        {name}
      </CustomText>
    );
    if (!onPressTag) {
      const backgroundColor = active ? color.zeltoraMediumDarkBlue : color.whiteShade;
      return (
        <View key={id} style={[look, styles.plain, { backgroundColor }]}>
          {text}
        </View>
      );
    }
    const pill = {
      height,
      borderRadius: height / 2,
      paddingHorizontal: height / 2,
      backgroundColor: active ? activeColor : inactiveColor,
    };
    return (
      <Pressable
        key={id}
        accessibilityRole="checkbox"
        aria-checked={active}
        onPress={() => onPressTag(id)}
        style={({ pressed }) => [look, pill, pressed && { opacity: constant.ACTIVE_OPACITY }]}
      >
        {text}
      </Pressable>
    );
  };
  return (
    <ScrollView horizontal={horizontal} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {data.map(chip)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  chip: { margin: 5, justifyContent: 'center' },
  plain: { paddingHorizontal: 7, paddingVertical: 3, borderRadius: 7 },
  shadow: { boxShadow: '1px 1px 1px rgba(0,0,0,0.2)' },
});
