import { StyleSheet } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { closeScreen } from '#/core/navigation/closeScreen';
import { type ScreenProps, useAppNavigation } from '#/core/navigation/routes';
import { useLeave } from '#/core/navigation/useLeave';
import { useTranslation } from '#/i18n';
import { FormScrollView } from '#/platform/window/keyboard';
import { ClubRoleFields } from '../components/ClubRoleFields';
import { useClubRoleForm } from '../useClubRoleForm';
import { useClubUsers } from '../useClubUsers';

/** Asks somebody new to running a club for their role in it. */
export function UpdateClubRoleScreen({ route }: ScreenProps<'UpdateClubRole'>) {
  const zelClubId = Number(route.params.zelClubId);
  const { isKnown, state, load } = useClubUsers(zelClubId);
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      {isKnown ? <RoleForm zelClubId={zelClubId} /> : <LoadStatus state={state} onRetry={load} />}
    </ScreenContainer>
  );
}

function RoleForm({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { club, control, save, loading, isChanged } = useClubRoleForm(zelClubId, { portfolio: true }, () =>
    closeScreen(navigation),
  );
  useLeave({ isBusy: loading, isChanged });
  return (
    <FormScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.fields}>
      <LockedWhile isSaving={loading} style={styles.locked}>
        <ClubRoleFields club={club} control={control} />
        {!club.membersExclusive && (
          <FormSwitchInput control={control} name="portfolio" header={t('editClubRoleModal.addToPortfolio')} />
        )}
      </LockedWhile>
      <BasicButton
        size="huge"
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('editClubRoleModal.buttonText')}
        loading={loading}
        onPress={save}
        style={styles.centred}
      />
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  fields: { flexGrow: 1, gap: 20, padding: 10 },
  locked: { gap: 20 },
  centred: { alignSelf: 'center' },
});
