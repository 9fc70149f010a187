import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TagList } from '#/components/chips/TagList';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';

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
  const toggle = (id: number) => {
    if (picks.includes(id)) setPicks(picks.filter((pick) => pick !== id));
    else if (picks.length < MOST) setPicks([...picks, id]);
  };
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
        disabled={picks.length === 0}
        loading={isSaving}
        onPress={() => onSave(picks)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, save: { alignSelf: 'center' } });
