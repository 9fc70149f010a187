/*
 * Confirms the link with a tick and a text, and hands its one button to the caller. It keeps no
 * state and fetches nothing: in the linking modal, onClose is what reloads the memberships and
 * closes. The padding leaves room for the button bar at the bottom.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { CentredPage } from '#/components/containers/CentredPage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

export function LinkSuccessPage({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={{ flex: 1 }}>
      <CentredPage style={{ paddingBottom: BOTTOM_BAR_SPACE }}>
        <MaterialCommunityIcons name="check-circle" size={100} color={color.green} />
        <CustomText bold size="huge" textAlign="center">
          {t('userMemberships.successfulLinkingText')}
        </CustomText>
      </CentredPage>
      <SubmitButtonBar submitText={t('general.actions.okay')} onSubmit={onClose} />
    </View>
  );
}
