/*
 * Lays out product groups as a strip of square tiles that scrolls sideways. The list gets ids
 * alone, and each tile looks its group up in the store, so a tile follows changes to its own
 * group. A press opens the screen of the group; where editing is on, a second button in the corner
 * hands the id back to the owner of the list.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { shadow } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';

/**
 * The presence of onEdit is what makes the edit button appear; there is no separate flag at this
 * level.
 */
interface TileProps {
  productGroupId: number;
  /** For those who run the shop. */
  onEdit?: () => void;
}

function ProductGroupTile({ productGroupId, onEdit }: TileProps) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  // A group that is not in the store yet gives an empty object, so the tile is drawn without name,
  // picture or category until it arrives.
  const { label, image, productCategory } =
    useAppSelector(({ productGroup }) => productGroup.items[productGroupId]) ?? {};
  // The edit button is a sibling of the pressable area and lies over it, so pressing it doesn't
  // also open the group.
  return (
    <View>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={label}
        onPress={() => push('ProductGroup', { name: label, productGroupId })}
        style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      >
        <CustomImage
          pictureUrl={image?.default}
          resizeMode="cover"
          emptyIconSize={75}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.panel}>
          <CustomText bold numberOfLines={3} textAlign="center">
            {label}
          </CustomText>
          {productCategory && <MetadataList data={[{ label: t.dynamic(`zelProduct.${productCategory}`) }]} />}
        </View>
      </Pressable>
      {onEdit && <EditButton text={false} of={label} onPress={onEdit} style={styles.edit} />}
    </View>
  );
}

/**
 * Both are needed for editing to work: isEditable shows the button and onEditItem receives the
 * press.
 */
interface Props {
  idList: number[];
  isEditable?: boolean;
  onEditItem?: (productGroupId: number) => void;
}

/** The shelves of a shop, side by side. */
export const ProductGroupHorizontalList = ({ idList, isEditable = false, onEditItem }: Props) => (
  <FlatList
    horizontal
    data={idList}
    keyExtractor={String}
    renderItem={({ item }) => (
      <ProductGroupTile productGroupId={item} onEdit={isEditable ? () => onEditItem?.(item) : undefined} />
    )}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  />
);

/**
 * The tile clips its content to the round corners, as the picture fills it completely. The panel
 * is narrower than the tile, 170 against 200, so that some of the picture stays visible beside a
 * long name.
 */
const styles = StyleSheet.create({
  strip: { gap: 20, paddingHorizontal: 10 },
  tile: {
    width: 200,
    height: 200,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  panel: {
    maxWidth: 170,
    alignItems: 'center',
    gap: 5,
    padding: 10,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.85)',
    ...shadow.medium,
  },
  edit: { position: 'absolute', right: 5, bottom: 5 },
});
