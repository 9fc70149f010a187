/*
 * Draws the top row of a feed card: a picture if there is one, then one run of text made of
 * greeting, subject and message, then the age of the post. Whichever of person, club or employer
 * is handed in is first reduced to one shape of name, picture and open function, so the markup
 * needs no case for each kind. Picture and name both lead to the same page through that function.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTimeAgo } from '#/core/useTimeAgo';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { ClubSummary, CompanySummary } from '../types';

interface Props {
  /** Whom the card is about: at most one of the three. */
  user?: StudentSmallDTO | null;
  company?: CompanySummary | null;
  zelClub?: ClubSummary | null;
  text?: string;
  /** Speaks to the signed-in student by name. */
  showCurrentUserName?: boolean;
  posted?: string;
}

/** The line at the top of a feed card. */
export function CardHeader({ user, company, zelClub, text, showCurrentUserName = false, posted }: Props) {
  const navigation = useAppNavigation();
  // Called even when posted is missing, since hooks must run in the same order at each render; the
  // result is shown only if posted is set.
  const timeAgo = useTimeAgo(posted);
  const firstName = useAppSelector((state) => state.user.current.firstName);
  const greeting = showCurrentUserName ? firstName : undefined;

  // The order decides if more than one is given: user goes before zelClub, and zelClub before
  // company. With none the subject is undefined, and picture and name drop out of the row. For a
  // user without a last name, filter drops the gap, so "Anna" gets no trailing space.
  const subject = (() => {
    if (user) {
      return {
        name: [user.firstName, user.lastName].filter(Boolean).join(' ') || user.fullName,
        pictureUrl: user.pictureUrl,
        open: () => navigation.push('Profile', { userId: user.id, name: user.fullName }),
      };
    }
    if (zelClub) {
      const { id, zelClubName: name, logo } = zelClub;
      return {
        name,
        pictureUrl: logo?.default ?? logo?.small,
        open: () => navigation.push('ZelClub', { zelClubId: id, name }),
      };
    }
    if (!company) return undefined;
    const { id, companyName: name, pictureUrl } = company;
    return { name, pictureUrl, open: () => navigation.push('Company', { companyId: id, name }) };
  })();

  return (
    <View style={styles.row}>
      {subject?.pictureUrl && (
        <Avatar pictureUrl={subject.pictureUrl} size={30} name={subject.name} onPress={subject.open} />
      )}
      <View style={styles.texts}>
        <CustomText numberOfLines={subject?.name ? 1 : undefined}>
          {Boolean(greeting) && <CustomText bold>{greeting}</CustomText>}
          {Boolean(greeting && text) && ', '}
          {Boolean(subject?.name) && (
            // A button inside a line could not be cut short.
            <CustomText bold accessibilityRole="link" onPress={subject?.open}>
              {subject?.name}
            </CustomText>
          )}
          {Boolean(subject?.name && text) && ' '}
          {text}
        </CustomText>
        {posted && (
          <CustomText fontSize={13} color={color.slate}>
            {timeAgo}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7, marginBottom: 7 },
  texts: { flex: 1 },
});
