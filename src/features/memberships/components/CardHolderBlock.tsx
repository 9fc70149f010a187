import { View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';

/** Whose card it is. The student's own record knows of changes before the card does. */
export function CardHolderBlock({ includeUniversity = true }: { includeUniversity?: boolean }) {
  const card = useAppSelector(({ user }) => user.zelCard);
  const current = useAppSelector(({ user }) => user.current);
  const personOfficialId = current.personOfficialId || card.personOfficialId;
  const holder = current.firstName || current.lastName ? current : card;
  const institution = current.primaryInstitution ?? card.student?.primaryInstitution;
  return (
    <View>
      <AvatarWithBorder size={50} borderWidth={3} pictureUrl={current.pictureUrl ?? card.student?.pictureUrl} />
      <CustomText bold fontSize={26} numberOfLines={1} color={color.white}>
        {`${holder.firstName ?? ''} ${holder.lastName ?? ''}`.trim()}
      </CustomText>
      {personOfficialId && (
        <CustomText
          color={color.white}
        >{`${personOfficialId.slice(0, 8)}-${personOfficialId.slice(8, 12)}`}</CustomText>
      )}
      {includeUniversity && (
        <CustomText numberOfLines={1} color={color.white}>
          {institution?.institutionName}
        </CustomText>
      )}
    </View>
  );
}
