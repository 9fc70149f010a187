/*
 * Shows the organisers of an event in one of two forms. More than one gives a group of avatars
 * that opens a sheet listing them; otherwise there is a row with a picture and a name that leads
 * to the organiser's page. Both forms draw on one merged list made from `event`, and
 * `allowNavigation` governs the press in both.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { ClubsAndCompaniesSlideUp } from '#/components/sheets/ClubsAndCompaniesSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import type { ZelEventDTO } from '#/features/events/types';
import { useTranslation } from '#/i18n';

interface Props {
  event: Partial<ZelEventDTO>;
  allowNavigation: boolean;
}

/** Who arranges the event of a ticket. */
export function TicketOrganizers({ event, allowNavigation }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const others = useRef<SlideUpHandle>(null);
  const { zelClub, company, additionalZelClubs = [], additionalCompanies = [] } = event;
  const first = zelClub ?? company;
  // The main organiser comes first and the additional ones follow, clubs before companies: a club
  // with two additional companies gives three entries.
  const all = [...(first ? [first] : []), ...additionalZelClubs, ...additionalCompanies];
  // Drops entries without an id, which also makes the id certain for the type checker. The sheet
  // can therefore list fewer organisers than there are avatars.
  const organizers = all.flatMap((organizer) => (organizer.id ? { ...organizer, id: organizer.id } : []));
  // Clubs and companies keep their picture in different fields, so the field that is present
  // decides; a record with neither gives null.
  const pictures = all.map((organizer) => ({
    pictureUrl: 'pictureUrl' in organizer ? organizer.pictureUrl : 'logo' in organizer ? organizer.logo?.default : null,
  }));

  if (pictures.length > 1) {
    return (
      <>
        <Pressable
          accessibilityRole={allowNavigation ? 'button' : undefined}
          accessibilityLabel={t('ticket.organizer')}
          disabled={!allowNavigation}
          onPress={() => others.current?.show()}
        >
          <AvatarList data={pictures} avatarSize={30} borderWidth={2} maxNumber={5} navigateOnPress={false} />
        </Pressable>
        <ClubsAndCompaniesSlideUp slideUpRef={others} data={organizers} />
      </>
    );
  }
  const name = company?.companyName ?? zelClub?.zelClubName;
  // With neither a company nor a club that has an id, a press does nothing.
  const open = () => {
    if (company) navigation.push('Company', { companyId: company.id, name });
    else if (zelClub?.id) navigation.push('ZelClub', { zelClubId: zelClub.id, name });
  };
  return (
    <Pressable
      accessibilityRole={allowNavigation ? 'button' : undefined}
      disabled={!allowNavigation}
      onPress={open}
      style={styles.row}
    >
      <AvatarWithBorder size={30} borderWidth={2} pictureUrl={pictures[0]?.pictureUrl} />
      <CustomText bold numberOfLines={1} color={color.white} style={styles.name}>
        {name}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flex: 1 },
});
