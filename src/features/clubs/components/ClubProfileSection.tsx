/*
 * Shows a club's identity in one centred column: parent club, name, owners, university, the
 * student's action button and the categories. The data comes from the store by id, and parts
 * without data are left out. The menu is mounted first but stays out of the column's flow of
 * control: the handle in the corner opens it through the shared ref.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { AvatarList } from '#/components/avatars/AvatarList';
import { HandleButton } from '#/components/buttons/HandleButton';
import { Card } from '#/components/cards/Card';
import { MetadataList } from '#/components/chips/MetadataList';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ClubScreenActionButton } from '#/features/memberships/components/ClubScreenActionButton';
import { useTranslation } from '#/i18n';
import { ClubMenu } from './ClubMenu';

/**
 * Limits the avatars, not the count: of 8 owners the first 5 are passed on, together with a total
 * of 8.
 */
const OWNERS_SHOWN = 5;

/** Who the club is: its name, who runs it, where it belongs, and how the student stands to it. */
export function ClubProfileSection({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Ties the handle at the end of the card to the sheet inside ClubMenu, which fills this ref and
  // also uses it to close itself.
  const menu = useRef<SlideUpHandle>(null);
  // The empty defaults let the owners and categories be sliced and mapped before the club is in
  // the store.
  const {
    zelClubName: name,
    parentClub,
    institution,
    zelClubUsers = [],
    metadatas = [],
    active,
  } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};

  // The link to the parent needs both its id and its name. The cast is there because TypeScript
  // forgets, inside the press handler, that the id was checked outside. Owners are shown for an
  // active club only, and one without a student becomes an empty object so that the avatar still
  // has its place. Category labels are looked up by id, so id 12 uses the key general.metadata.12.
  return (
    <Card contentStyle={styles.column}>
      <ClubMenu slideUpRef={menu} zelClubId={zelClubId} />
      {parentClub?.zelClubId && parentClub.zelClubName && (
        <Pressable
          accessibilityRole="link"
          onPress={() =>
            navigation.push('ZelClub', { name: parentClub.zelClubName, zelClubId: parentClub.zelClubId as number })
          }
          style={[styles.line, styles.clear]}
        >
          <Avatar pictureUrl={parentClub.logo?.small} size={15} />
          <CustomText fontStyle="italic" numberOfLines={1} style={styles.shrinks}>
            {parentClub.zelClubName}
          </CustomText>
        </Pressable>
      )}
      <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center" style={styles.clear}>
        {name}
      </CustomText>
      {active && zelClubUsers.length > 0 && (
        <Pressable
          accessibilityRole="link"
          accessibilityLabel="zelOwners"
          onPress={() => navigation.push('ZelOwners', { name, zelClubId })}
        >
          <AvatarList
            data={zelClubUsers.slice(0, OWNERS_SHOWN).map(({ student }) => student ?? {})}
            total={zelClubUsers.length}
            maxNumber={OWNERS_SHOWN}
            avatarSize={35}
            borderWidth={3}
            navigateOnPress={false}
          />
        </Pressable>
      )}
      {institution && (
        <Pressable
          accessibilityRole="link"
          onPress={() =>
            navigation.push('University', { name: institution.institutionName, universityId: institution.id })
          }
          style={styles.line}
        >
          <Avatar pictureUrl={institution.smallImageUrl} size={30} />
          <CustomText style={styles.shrinks}>{institution.institutionName}</CustomText>
        </Pressable>
      )}
      <ClubScreenActionButton zelClubId={zelClubId} />
      <MetadataList
        align="center"
        data={metadatas.map(({ metadataId }) => ({
          id: metadataId,
          label: t.dynamic(`general.metadata.${metadataId}`),
        }))}
      />
      <HandleButton onPress={() => menu.current?.show()} style={styles.menu} />
    </Card>
  );
}

/**
 * The handle is positioned absolutely and takes no room, so the text must make way for it. The
 * padding of 35 is on both sides, though the handle is on the right, to keep the text centred.
 * Texts in a line may shrink, or a long one would push past the card's width.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10 },
  // Keeps long names clear of the menu.
  clear: { maxWidth: '100%', paddingHorizontal: 35 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  shrinks: { flexShrink: 1 },
  menu: { position: 'absolute', top: 5, right: 5 },
});
