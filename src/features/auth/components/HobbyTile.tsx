import { Pressable, StyleSheet, View } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  label: string;
  image?: string;
  /** Its place among the picked ones, from 1; 0 while it is not picked. */
  place: number;
  onPress: () => void;
}

export function HobbyTile({ label, image, place, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={place > 0}
      onPress={onPress}
      style={styles.tile}
    >
      <BasicImage pictureUrl={image} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <CustomText bold color={color.white} textAlign="center">
          {label}
        </CustomText>
      </View>
      {place > 0 && (
        // A border of the tile itself would widen it beside its neighbours.
        <View style={styles.frame}>
          <View style={styles.place}>
            <CustomText bold size="small" color={color.white}>
              {place}
            </CustomText>
          </View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, aspectRatio: 1.4, borderRadius: 12, overflow: 'hidden' },
  frame: { ...StyleSheet.absoluteFill, borderRadius: 12, borderWidth: 5, borderColor: color.white },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 5,
    backgroundColor: 'rgba(1,1,1,0.65)',
  },
  place: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
});
