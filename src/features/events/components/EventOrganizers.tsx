import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { ClubsAndCompaniesSlideUp } from '#/components/sheets/ClubsAndCompaniesSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { organizersOf } from '../organizersOf';
import type { ZelEventDTO } from '../types';

const LOOKS = {
  page: { one: 25, several: 40, borderWidth: 3 },
  ticket: { one: 30, several: 30, borderWidth: 2 },
};

interface Props {
  event: Partial<ZelEventDTO>;
  /** Where they stand: on the event's page, or on a ticket to it. */
  on: keyof typeof LOOKS;
  /** They lead nowhere. */
  disabled?: boolean;
}

/** Who arranges an event, and the way to them. */
export function EventOrganizers({ event, on, disabled = false }: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const slideUp = useRef<SlideUpHandle>(null);
  const { one, several, borderWidth } = LOOKS[on];
  const organizers = organizersOf(event);

  if (organizers.length > 1) {
    return (
      <>
        <Pressable
          accessibilityRole={disabled ? undefined : 'button'}
          accessibilityLabel={t('ticket.organizer')}
          disabled={disabled}
          onPress={() => slideUp.current?.show()}
          style={on === 'ticket' && styles.underLabel}
        >
          <AvatarList
            data={organizers.map(({ pictureUrl }) => ({ pictureUrl }))}
            avatarSize={several}
            borderWidth={borderWidth}
            maxNumber={5}
            navigateOnPress={false}
          />
        </Pressable>
        <ClubsAndCompaniesSlideUp slideUpRef={slideUp} data={organizers} />
      </>
    );
  }

  const { zelClub, company } = event;
  const { zelClubId } = zelClub ?? {};
  const name = zelClub ? zelClub.zelClubName : company?.companyName;
  if (!name) return null;
  const open = () => {
    if (zelClubId) push('ZelClub', { name, zelClubId });
    else if (company) push('Company', { name, companyId: company.companyId ?? company.id });
  };
  return (
    <Pressable
      accessibilityRole={disabled ? undefined : 'link'}
      accessibilityLabel={name}
      disabled={disabled}
      onPress={open}
      style={styles.row}
    >
      <AvatarWithBorder pictureUrl={organizers[0].pictureUrl} size={one} borderWidth={borderWidth} />
      <CustomText bold numberOfLines={1} color={color.white} style={styles.name}>
        {name}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  underLabel: { alignSelf: 'flex-start' },
  name: { flexShrink: 1 },
});
