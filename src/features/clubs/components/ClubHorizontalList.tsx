/*
 * Turns a list of club ids into tiles that scroll sideways. The list looks at all stored clubs to
 * decide which ids get a tile, and each tile then reads its own club by id, so no club data is
 * passed down. Under the picture stands either a note that the club is not published or the button
 * for what the student can do.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { wordSize } from '#/components/text/wordSize';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ClubListActionButton } from '#/features/memberships/components/ClubListActionButton';
import { useTranslation } from '#/i18n';

/**
 * Shared by the item, its picture and the sizing of the name, which gets 190 - 20 = 170 to fit
 * into.
 */
const WIDTH = 190;

interface TileProps {
  zelClubId: number;
  /** With what the student can do about it. */
  showStatus: boolean;
  itemActionButtonSize?: ButtonSize;
}

function ClubTile({ zelClubId, showStatus, itemActionButtonSize }: TileProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const {
    zelClubName = '',
    logo,
    headerLogo,
    visible,
  } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  // Fades the logo and the name but not the background picture. A club whose visible flag is
  // missing is treated as unpublished.
  const content = { opacity: visible ? 1 : 0.25 };
  // Whether the club is published is checked first, so the note appears even where showStatus is
  // false; that flag governs the button alone.
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={zelClubName}
        onPress={() => navigation.push('ZelClub', { name: zelClubName, zelClubId })}
        style={styles.tile}
      >
        <BackgroundImage pictureUrl={headerLogo?.default} blurRadius={15} overlayOpacity={0.55} style={styles.picture}>
          <Avatar pictureUrl={logo?.default} size={110} style={content} />
          <CustomText
            bold
            fontSize={wordSize(zelClubName, { largest: 16, width: WIDTH - 20 })}
            numberOfLines={2}
            textAlign="center"
            color={color.white}
            style={content}
          >
            {zelClubName}
          </CustomText>
        </BackgroundImage>
      </Pressable>
      {!visible ? (
        <StatusText type="red" size={itemActionButtonSize} text={t('general.info.notPublished')} />
      ) : (
        showStatus && <ClubListActionButton zelClubId={zelClubId} size={itemActionButtonSize} />
      )}
    </View>
  );
}

/**
 * The options are those of a tile and are handed to each one unchanged; the id is left out because
 * it comes from the list.
 */
interface Props extends Partial<Omit<TileProps, 'zelClubId'>> {
  list?: number[];
}

/** A strip of clubs. */
export function ClubHorizontalList({ list = [], showStatus = true, itemActionButtonSize }: Props) {
  // Selects the whole collection, not single clubs, so that a club stored later gets its tile
  // without a new list.
  const clubs = useAppSelector(({ zelClub }) => zelClub.items);
  // The ids serve as keys, so the list should not hold one twice. A name made of blanks counts as
  // not known and its club is left out.
  return (
    <FlatList
      horizontal
      // Clubs that are not known yet leave no gap.
      data={list.filter((id) => clubs[id]?.zelClubName?.trim())}
      keyExtractor={String}
      // As many as a window is wide.
      initialNumToRender={2}
      renderItem={({ item }) => (
        <ClubTile zelClubId={item} showStatus={showStatus} itemActionButtonSize={itemActionButtonSize} />
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { gap: 20, paddingHorizontal: 10 },
  item: { width: WIDTH, alignItems: 'center', gap: 7 },
  tile: { borderRadius: 13, overflow: 'hidden' },
  picture: { width: WIDTH, height: 200, gap: 10 },
});
