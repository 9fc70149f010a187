import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TagList } from '#/components/chips/TagList';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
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
  const traits = useAppSelector((state) => state.metadata.characteristics.list);
  const [picks, setPicks] = useState(initial);
  const isMissing = traits.length === 0;
  const { state, load } = useLoad(isMissing ? '' : null, (cb) => MetadataActions.onGetCharacteristicsRequest({}, cb));

  const toggle = (id: number) => {
    if (picks.includes(id)) setPicks(picks.filter((pick) => pick !== id));
    else if (picks.length < MOST) setPicks([...picks, id]);
  };
  if (isMissing && state !== 'done') return <LoadStatus state={state} onRetry={load} />;
  return (
    <View style={styles.column}>
      <LockedWhile isSaving={isSaving}>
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
        disabled={picks.join() === initial.join()}
        loading={isSaving}
        onPress={() => onSave(picks)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, save: { alignSelf: 'center' } });
