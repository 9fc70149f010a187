import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Step {
  text: string;
  isCurrent: boolean;
  /** How far it has come, or what brings it on. */
  status: ReactNode;
}

export const StepDone = () => (
  <View style={styles.check}>
    <MaterialIcons name="check" size={22} color={color.white} />
  </View>
);

/** What is to be done for a deal, one thing after the other. */
export function DealSteps({ steps }: { steps: Step[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      <View style={styles.heads}>
        <CustomText bold size="gigantic" color={color.white}>
          {t('zelProduct.step')}
        </CustomText>
        <CustomText bold size="gigantic" textAlign="center" color={color.white} style={styles.status}>
          Status
        </CustomText>
      </View>
      {steps.map(({ text, isCurrent, status }, place) => (
        <View key={text} style={[styles.box, isCurrent && styles.current]}>
          <CustomText bold size="large" color={color.white}>{`${place + 1}.`}</CustomText>
          <CustomText color={color.white} style={styles.text}>
            {text}
          </CustomText>
          <View style={styles.status}>{status}</View>
        </View>
      ))}
    </View>
  );
}

const BORDER = 3;

const styles = StyleSheet.create({
  list: { gap: 12, padding: 15 },
  heads: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.3)',
    opacity: 0.7,
  },
  current: { padding: 12 - BORDER, borderWidth: BORDER, borderColor: color.white, opacity: 1 },
  text: { flex: 1 },
  status: { minWidth: 100, alignItems: 'center', gap: 5 },
  check: { padding: 3, borderRadius: 14, backgroundColor: color.green },
});
