import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser, type UserToOpen } from '#/core/navigation/navigateTo';
import { AvatarWithBorder } from './AvatarWithBorder';

/** Clubs and companies are welcome too; only somebody with an id can be opened. */
interface Person extends Partial<Omit<UserToOpen, 'company'>> {
  company?: (UserToOpen['company'] & { pictureUrl?: string | null }) | null;
}

interface Props {
  data: Person[];
  avatarSize: number;
  borderWidth?: number;
  borderColor?: string;
  /** How many show when the list is cut. */
  maxNumber?: number;
  /** How many there are, where `data` may hold only the first of them; everybody past `maxNumber` is then counted. */
  total?: number;
  separatorSpace?: number;
  navigateOnPress?: boolean;
}

/** Overlapping avatars, cut off with a "+" and a count. */
export function AvatarList({
  data,
  avatarSize,
  borderWidth = 0,
  borderColor = color.white,
  maxNumber = 10,
  total,
  separatorSpace,
  navigateOnPress = true,
}: Props) {
  // A "+1" would take the place of the very person that it stands for.
  const isCut = total !== undefined || data.length > maxNumber + 1;
  const shown = isCut ? data.slice(0, maxNumber) : data;
  const others = (total ?? data.length) - shown.length;
  const margin = separatorSpace || -avatarSize / 5;
  const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

  return (
    <View style={styles.row}>
      {shown.map(({ id, ...person }, index) => (
        <View
          key={index}
          style={[{ marginLeft: index ? margin : 0 }, (index < shown.length - 1 || others > 0) && styles.shrinks]}
        >
          <AvatarWithBorder
            size={avatarSize}
            borderWidth={borderWidth}
            borderColor={borderColor}
            pictureUrl={person.pictureUrl}
            additionalPictureUrl={person.userType === 'COMPANY_USER' ? person.company?.pictureUrl : undefined}
            name={person.fullName}
            onPress={navigateOnPress && id !== undefined ? () => navigateToUser({ ...person, id }) : undefined}
          />
        </View>
      ))}
      {others > 0 && (
        <View style={[styles.centred, disc(avatarSize), { marginLeft: margin, backgroundColor: borderColor }]}>
          <View style={[styles.centred, disc(avatarSize - 2 * borderWidth), { backgroundColor: color.slateLight }]}>
            <CustomText bold fontSize={avatarSize / 3}>{`+${others}`}</CustomText>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // Where there is little room the avatars overlap more.
  shrinks: { flexShrink: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
