/*
 * Keeps a local selection of trait ids over the list held in the store, and hands it to the caller
 * on save. The list is requested on mount if the store has none, and a failed request replaces the
 * picker with a retry. Nothing is sent from here on save: the caller does that and reports
 * progress through `isSaving`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TagList } from '#/components/chips/TagList';
import { LoadFailed } from '#/components/status/LoadFailed';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { MetadataActions } from '../actions';

const MOST = 4;

interface Props {
  /** What is picked already. */
  initial?: number[];
  isSaving: boolean;
  onSave: (ids: number[]) => void;
}

/** Up to four traits, for oneself or for a buddy. */
export function TraitPicker({ initial = [], isSaving, onSave }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const traits = useAppSelector((state) => state.metadata.characteristics.list);
  // `initial` seeds the picks on the first render only. A later change of the prop leaves them as
  // they are.
  const [picks, setPicks] = useState(initial);
  const [loadFailed, setLoadFailed] = useState(false);

  const load = () => {
    if (traits.length > 0) return;
    // An answer without an error also clears an earlier failure, so a retry can bring the picker
    // back.
    dispatch(MetadataActions.onGetCharacteristicsRequest({}, (error) => setLoadFailed(Boolean(error))));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once
  useEffect(load, []);

  const toggle = (id: number) => {
    // With 1, 2, 3 and 4 picked, a tap on 5 does nothing; a tap on 2 leaves 1, 3 and 4, and then 5
    // fits.
    if (picks.includes(id)) setPicks(picks.filter((pick) => pick !== id));
    else if (picks.length < MOST) setPicks([...picks, id]);
  };
  if (loadFailed && traits.length === 0) return <LoadFailed onRetry={load} />;
  return (
    <View style={styles.column}>
      <TagList
        data={traits.map(({ id, characteristicName }) => ({
          id,
          name: t.dynamic(`general.characteristics.${id}`, characteristicName).trim(),
          active: picks.includes(id),
        }))}
        onPressTag={toggle}
      />
      <BasicButton
        style={styles.save}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('general.actions.save')}
        disabled={picks.join() === initial.join()}
        loading={isSaving}
        onPress={() => onSave(picks)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, save: { alignSelf: 'center' } });
