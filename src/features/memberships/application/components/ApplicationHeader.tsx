import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { MembershipOfferOrderCard } from './MembershipOfferOrderCard';

interface Props {
  selectedMembershipOffers?: SelectedMembershipOffer[];
  /** What this step is about, */
  title: string;
  /** and why there is one. */
  info: string;
  onTitleLayout?: ViewProps['onLayout'];
}

/** Stands above what a step of an application asks for: what the application holds so far, and the step's own title. */
export function ApplicationHeader({ selectedMembershipOffers, title, info, onTitleLayout }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <CustomText accessibilityRole="header" bold size="huge">
        {t('becomeMember.yourMembershipApplication')}
      </CustomText>
      <MembershipOfferOrderCard selectedMembershipOffers={selectedMembershipOffers} />
      <View style={styles.row} onLayout={onTitleLayout}>
        <CustomText accessibilityRole="header" bold size="huge" style={styles.title}>
          {title}
        </CustomText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('general.text.info')}
          hitSlop={8}
          onPress={() => showAlert(t('general.text.info'), info)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <MaterialIcons name="info" size={28} color={color.azureBlue} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10, paddingTop: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 5 },
  title: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
});
