/*
 * Pairs a button with the modal that creates a board. Whether the modal shows is held here, so a
 * caller only places the button and gets no word of what was created.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import type { FlexAlignType } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CreateCollectionModal } from '../editing/components/CreateCollectionModal';

/** Leads to a new board of one's own. */
export function CreateCollectionButton({ align = 'flex-start' }: { align?: FlexAlignType }) {
  const { t } = useTranslation();
  // The modal stays mounted while closed and is told through `modalVisible` alone; it has to call
  // `closeModal`, or it stays open.
  const [isCreating, setCreating] = useState(false);
  return (
    <>
      <BasicButton
        style={{ alignSelf: align }}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('general.actions.createBoard')}
        icon={<MaterialIcons name="add" size={22} color={color.white} />}
        onPress={() => setCreating(true)}
      />
      <CreateCollectionModal modalVisible={isCreating} closeModal={() => setCreating(false)} />
    </>
  );
}
