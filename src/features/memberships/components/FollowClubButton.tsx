/*
 * A button that follows a club by its id, after telling the caller that it was pressed.
 */
import { StyleSheet } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { CustomButton } from '#/components/buttons/CustomButton';
import { setFollowed } from '#/features/feed/setFollowed';
import { useTranslation } from '#/i18n';

interface Props {
  zelClubId: number;
  size?: ButtonSize;
  onFollow?: () => void;
}

/** Gives way to what the club then shows: it counts as followed at once. */
export function FollowClubButton({ zelClubId, size, onFollow }: Props) {
  const { t } = useTranslation();
  const press = () => {
    // Must come before the follow: the club counts as followed at once, and this button may then
    // already have given way to something else.
    onFollow?.();
    setFollowed({ entityId: zelClubId, entityType: 'ZEL_CLUB' });
  };
  return (
    <CustomButton type="blue" size={size} text={t('general.actions.follow')} onPress={press} style={styles.centred} />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
