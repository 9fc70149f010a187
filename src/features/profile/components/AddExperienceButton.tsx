import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import type { FlexAlignType } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { AddExperienceModal } from '../editing/components/AddExperienceModal';

/** Leads to another entry of the own portfolio. */
export function AddExperienceButton({ align = 'flex-start' }: { align?: FlexAlignType }) {
  const { t } = useTranslation();
  const [isAdding, setAdding] = useState(false);
  return (
    <>
      <BasicButton
        style={{ alignSelf: align }}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('userProfile.zelPortfolio.addExperience')}
        icon={<MaterialIcons name="add" size={22} color={color.white} />}
        onPress={() => setAdding(true)}
      />
      <AddExperienceModal modalVisible={isAdding} closeModal={() => setAdding(false)} />
    </>
  );
}
