import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CentredPage } from '#/components/containers/CentredPage';
import { AlmostThereIcon } from '#/components/icons/AlmostThereIcon';
import { KeepFaithIcon } from '#/components/icons/KeepFaithIcon';
import { WaitListIcon } from '#/components/icons/WaitListIcon';
import { WorthWaitIcon } from '#/components/icons/WorthWaitIcon';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

const STAGES = [
  { from: 9, Picture: KeepFaithIcon, text: 'reserveWaiting10' },
  { from: 7, Picture: WorthWaitIcon, text: 'reserveWaiting9' },
  { from: 5, Picture: AlmostThereIcon, text: 'reserveWaiting8' },
  { from: 0, Picture: WaitListIcon, text: 'reserveWaiting4' },
] as const;

/** Cheers the buyer on while the service looks for what was ordered; `step` says how often it has been asked. */
export function ReserveWaiting({ step = 0 }: { step?: number }) {
  const { t } = useTranslation();
  const { Picture, text } = STAGES.find(({ from }) => step >= from) ?? STAGES[3];
  return (
    <CentredPage>
      <Picture />
      <CustomText bold fontSize={32} textAlign="center" color={color.white}>
        {t(`zelEvent.buyTicket.${text}`)}
      </CustomText>
      <ActivityIndicator size={100} color={color.white} />
      <View style={styles.warning}>
        <MaterialCommunityIcons name="alert" size={30} color={color.yellow} />
        <CustomText color={color.white} style={styles.warningText}>
          {t('zelEvent.buyTicket.dontCloseWindow')}
        </CustomText>
      </View>
    </CentredPage>
  );
}

const styles = StyleSheet.create({
  warning: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  warningText: { flexShrink: 1 },
});
