import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TagList } from '#/components/chips/TagList';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { Ask } from '#/core/requests/askTogether';
import { useEdited } from '#/core/useEdited';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { MetadataActions } from '../actions';

const MOST = 4;

interface Props {
  /** What is picked already. */
  initial?: number[];
  /** Asks anew for that. */
  refresh?: Ask;
  isSaving: boolean;
  onSave: (ids: number[]) => void;
}

/** Up to four traits, for oneself or for a buddy. */
export function TraitPicker({ initial = [], refresh, isSaving, onSave }: Props) {
  const { t } = useTranslation();
  const traits = useAppSelector((state) => state.metadata.characteristics.list);
  const {
    edited: { picks },
    edit,
    submit,
    isAsking,
    isChanged,
  } = useEdited({
    stored: { picks: initial },
    refresh,
    onSubmit: (edited) =>
      edited.picks.length > MOST ? showAlert(t('shell.chooseAtMost', { count: MOST })) : onSave(edited.picks),
  });
  const isSending = isSaving || isAsking;
  const isMissing = traits.length === 0;
  const { state, load } = useLoad(isMissing ? '' : null, (cb) => MetadataActions.onGetCharacteristicsRequest({}, cb));

  const toggle = (id: number) => {
    if (picks.includes(id)) edit({ picks: picks.filter((pick) => pick !== id) });
    else if (picks.length < MOST) edit({ picks: [...picks, id] });
  };
  if (isMissing && state !== 'done') return <LoadStatus state={state} onRetry={load} />;
  return (
    <View style={styles.column}>
      <LockedWhile isSaving={isSending}>
        <TagList
          data={traits.map(({ id, characteristicName }) => ({
            id,
            name: t.dynamic(`general.characteristics.${id}`, characteristicName).trim(),
            active: picks.includes(id),
          }))}
          onPressTag={toggle}
        />
      </LockedWhile>
      <BasicButton
        style={styles.save}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('general.actions.save')}
        disabled={!isChanged}
        loading={isSending}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, save: { alignSelf: 'center' } });
