import { StyleSheet } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { CustomButton } from '#/components/buttons/CustomButton';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { FollowActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';

interface Props {
  zelClubId: number;
  size?: ButtonSize;
  onFollow?: () => void;
  onRefused?: () => void;
}

/** Gives way to what the club then shows: it counts as followed at once. */
export function FollowClubButton({ zelClubId, size, onFollow, onRefused }: Props) {
  const { t } = useTranslation();
  const [follow] = useSend(FollowActions.onCreateFollowRequest);
  const press = () => {
    onFollow?.();
    follow(
      { entityId: zelClubId, entityType: 'ZEL_CLUB' },
      {
        onFailed: (error) => {
          onRefused?.();
          tellFailure(error);
        },
      },
    );
  };
  return (
    <CustomButton type="blue" size={size} text={t('general.actions.follow')} onPress={press} style={styles.centred} />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
