import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { StoredClub } from '#/features/clubs/types';
import { useTranslation } from '#/i18n';

interface Props {
  zelClubId: number;
  /** What is told of it where it is asked for, in case nothing else is known. */
  club?: Pick<StoredClub, 'logo' | 'zelClubName' | 'institution' | 'about'>;
  onSelectClub: () => void;
}

const UNKNOWN: StoredClub = {};

/** A club to choose among others. */
export function RelatedClubItem({ zelClubId, club = UNKNOWN, onSelectClub }: Props) {
  const { t } = useTranslation();
  const { logo, zelClubName, institution, about } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? club;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar size={110} pictureUrl={logo?.default} name={zelClubName} />
        <View style={styles.texts}>
          <CustomText bold size="large">
            {zelClubName}
          </CustomText>
          {institution && (
            <View style={styles.institution}>
              <Avatar size={28} pictureUrl={institution.smallImageUrl} />
              <CustomText numberOfLines={1} style={styles.name}>
                {institution.institutionName}
              </CustomText>
            </View>
          )}
          {Boolean(about) && <ReadMoreText numberOfLines={2}>{about}</ReadMoreText>}
        </View>
      </View>
      <CustomButton type="blue" text={t('general.actions.select')} onPress={onSelectClub} style={styles.centred} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 10, borderRadius: 12, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 5 },
  institution: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  centred: { alignSelf: 'center' },
});
