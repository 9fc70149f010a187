/*
 * Renders club ids as a vertical list of cards, and exports the single row for use elsewhere. The
 * list drops ids that the store does not hold, and each row reads its own club again by id. Paging
 * and refreshing are left to the caller, whose callbacks and elements go straight to the FlatList.
 */
import type { ReactElement } from 'react';
import { FlatList, Pressable, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { Card } from '#/components/cards/Card';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ClubListActionButton } from '#/features/memberships/components/ClubListActionButton';
import { useTranslation } from '#/i18n';

interface RowProps {
  zelClubId: number;
  /** The row is there to follow the club: a tap on it opens nothing. */
  onlyFollow?: boolean;
}

/** A club with its university, its first category and what the student can do about it. */
export function ClubRow({ zelClubId, onlyFollow = false }: RowProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { zelClubName, logo, institution, metadatas, visible } =
    useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  // Only the first category is named and the rest are counted: with three categories the row shows
  // the label of the first and '+2', with one just its label, with none nothing.
  const [first, ...others] = metadatas ?? [];
  const tags = first ? [{ id: first.metadataId, label: t.dynamic(`general.metadata.${first.metadataId}`) }] : [];
  // The count is no category, so it takes -1 as an id to stay apart from the real ones.
  if (others.length > 0) tags.push({ id: -1, label: `+${others.length}` });

  // A missing flag fades the row just as false does, which includes a club that is not in the
  // store.
  const opacity = visible ? 1 : 0.4;
  // Built once and wrapped in one of two ways below, so both kinds of row look the same.
  const card = (
    <Card contentStyle={styles.row}>
      <Avatar pictureUrl={logo?.default} size={110} />
      <View style={styles.texts}>
        <CustomText bold size="large" numberOfLines={1}>
          {zelClubName}
        </CustomText>
        {institution && (
          <View style={styles.institution}>
            <Avatar pictureUrl={institution.smallImageUrl} size={22} />
            <CustomText numberOfLines={1} style={styles.institutionName}>
              {institution.institutionName}
            </CustomText>
          </View>
        )}
        <MetadataList data={tags} />
        <View style={styles.control}>
          <ClubListActionButton zelClubId={zelClubId} onlyFollow={onlyFollow} />
        </View>
      </View>
    </Card>
  );
  // A plain View takes no taps, which leaves the action button as the control in the row.
  if (onlyFollow) return <View style={{ opacity }}>{card}</View>;
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={zelClubName}
      onPress={() => navigation.push('ZelClub', { name: zelClubName, zelClubId })}
      style={{ opacity }}
    >
      {card}
    </Pressable>
  );
}

interface Props {
  list?: number[];
  header?: ReactElement;
  footer?: ReactElement;
  onlyFollow?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  onEndReached?: () => void;
}

/** Clubs, one below the other. */
export function ClubVerticalList({ list = [], header, footer, onlyFollow, refreshControl, onEndReached }: Props) {
  // Observes all clubs so that rows appear as their clubs get stored. Unlike the horizontal strip,
  // this list also keeps a club that has no name yet.
  const clubs = useAppSelector(({ zelClub }) => zelClub.items);
  // The threshold is a share of the visible height: in a list 800 high, onEndReached fires about
  // 40 before the end. Ids are the keys and should therefore be unique.
  return (
    <FlatList
      data={list.filter((id) => clubs[id])}
      keyExtractor={String}
      // Below a header they begin at the window's lower edge.
      initialNumToRender={header ? 1 : 3}
      renderItem={({ item }) => <ClubRow zelClubId={item} onlyFollow={onlyFollow} />}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={refreshControl}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.05}
    />
  );
}

/**
 * The texts take the width beside the logo, which gives long names an edge to be cut at. The
 * control is a row so that its button keeps its own width instead of stretching.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 5 },
  institution: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  institutionName: { flex: 1 },
  control: { flexDirection: 'row' },
});
