import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import type { StudentSmallDTO } from '../types';
import { BuddyButton } from './BuddyButton';

export interface BuddyListItemProps {
  item: StudentSmallDTO;
  /** A row of a list; otherwise a card of a strip. */
  vertical?: boolean;
  pictureSize: number;
  /** The field shown under the name; "primaryInstitution.institutionName" shows the university. */
  subInfo?: string;
  renderActionButton?: (item: StudentSmallDTO) => ReactNode;
  disableNavigation?: boolean;
  onGetVerified?: () => void;
}

function secondLine({ primaryInstitution, numberOfCommonBuddies = 0, ...item }: StudentSmallDTO, subInfo?: string) {
  if (subInfo === 'primaryInstitution.institutionName') return primaryInstitution?.institutionName;
  if (subInfo) return (item as Record<string, unknown>)[subInfo] as string | undefined;
  if (numberOfCommonBuddies === 0) return undefined;
  return `${numberOfCommonBuddies} ${numberOfCommonBuddies === 1 ? 'gemensam buddy' : 'gemensamma buddies'}`;
}

export function BuddyListItem(props: BuddyListItemProps) {
  return props.vertical ? <BuddyRow {...props} /> : <BuddyCard {...props} />;
}

function BuddyRow({
  item,
  pictureSize,
  subInfo,
  renderActionButton,
  disableNavigation,
  onGetVerified,
}: BuddyListItemProps) {
  const open = disableNavigation ? undefined : () => navigateToUser(item);
  const line = secondLine(item, subInfo);
  return (
    <View style={styles.row}>
      <Avatar
        pictureUrl={item.pictureUrl}
        additionalPictureUrl={item.userType === 'STUDENT' ? undefined : item.company?.pictureUrl}
        size={pictureSize}
        name={item.fullName}
        onPress={open}
      />
      <View style={styles.texts}>
        <CustomText bold numberOfLines={1} onPress={open}>
          {item.fullName}
        </CustomText>
        {Boolean(line) && (
          <CustomText size="medium" numberOfLines={1} color={color.grayLight} onPress={open}>
            {line}
          </CustomText>
        )}
      </View>
      {renderActionButton?.(item) ??
        (item.userType === 'STUDENT' && (
          <BuddyButton
            text={false}
            buddyRelation={item.buddyRelation}
            studentId={item.id}
            onGetVerified={onGetVerified}
          />
        ))}
    </View>
  );
}

function BuddyCard({ item, pictureSize, onGetVerified }: BuddyListItemProps) {
  const navigation = useAppNavigation();
  const open = () => navigateToUser(item);
  const { primaryInstitution: institution } = item;

  if (!item.fullName) {
    return (
      <View style={styles.card}>
        <View style={[styles.bone, { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 }]} />
        <View style={[styles.bone, { width: pictureSize - 20, height: 18 }]} />
        <View style={[styles.bone, { width: pictureSize + 40, height: 18 }]} />
        <View style={[styles.bone, { width: 110, height: 33 }]} />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <Avatar pictureUrl={item.pictureUrl} size={pictureSize} name={item.fullName} onPress={open} />
      <CustomText bold numberOfLines={1} onPress={open}>
        {item.fullName}
      </CustomText>
      {institution ? (
        <CustomText
          size="medium"
          numberOfLines={1}
          color={color.grayLight}
          onPress={() =>
            navigation.push('University', { universityId: institution.id, name: institution.institutionName })
          }
        >
          {institution.institutionName}
        </CustomText>
      ) : (
        <CustomText size="medium" color={color.gray}>
          Ej verifierad
        </CustomText>
      )}
      <BuddyButton buddyRelation={item.buddyRelation} studentId={item.id} onGetVerified={onGetVerified} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  card: { alignItems: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 8, maxWidth: 210 },
  bone: { backgroundColor: color.slateLight, borderRadius: 6 },
});
