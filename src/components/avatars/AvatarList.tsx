import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser, type UserToOpen } from '#/core/navigation/navigateTo';
import { AvatarWithBorder } from './AvatarWithBorder';

interface Person extends Omit<UserToOpen, 'company'> {
  company?: (UserToOpen['company'] & { pictureUrl?: string | null }) | null;
}

interface Props {
  data: Person[];
  avatarSize: number;
  borderWidth?: number;
  borderColor?: string;
  /** How many show when the list is cut. */
  maxNumber?: number;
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
  separatorSpace,
  navigateOnPress = true,
}: Props) {
  // A "+1" would take the place of the very person that it stands for.
  const isCut = data.length > maxNumber + 1;
  const margin = separatorSpace || -avatarSize / 5;
  const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

  return (
    <View style={styles.row}>
      {(isCut ? data.slice(0, maxNumber) : data).map((person, index) => (
        <View key={person.id ?? index} style={{ marginLeft: index ? margin : 0 }}>
          <AvatarWithBorder
            size={avatarSize}
            borderWidth={borderWidth}
            borderColor={borderColor}
            pictureUrl={person.pictureUrl}
            additionalPictureUrl={person.userType === 'COMPANY_USER' ? person.company?.pictureUrl : undefined}
            name={person.fullName}
            onPress={navigateOnPress ? () => navigateToUser(person) : undefined}
          />
        </View>
      ))}
      {isCut && (
        <View style={[styles.centred, disc(avatarSize), { marginLeft: margin, backgroundColor: borderColor }]}>
          <View style={[styles.centred, disc(avatarSize - 2 * borderWidth), { backgroundColor: color.slateLight }]}>
            <CustomText bold fontSize={avatarSize / 3}>{`+${data.length - maxNumber}`}</CustomText>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
