import { useState } from 'react';
import { type FlexAlignType, View } from 'react-native';
import { AddButton } from '../admins/components/AddButton';
import type { AdminsOf } from '../admins/useAdmins';
import { AddAdminModal } from './AddAdminModal';

/** Leads to those who run a club or promote an event. */
export function AddAdminButton({ align = 'flex-start', ...of }: AdminsOf & { align?: FlexAlignType }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ alignItems: align }}>
      <AddButton onPress={() => setOpen(true)} />
      <AddAdminModal {...of} modalVisible={isOpen} closeModal={() => setOpen(false)} />
    </View>
  );
}
