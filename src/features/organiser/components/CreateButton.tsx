import { type ReactNode, useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';

interface Props {
  text: string;
  renderModal: (modal: { modalVisible: boolean; closeModal: () => void }) => ReactNode;
}

/** Opens the form of something new. */
export function CreateButton({ text, renderModal }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <CustomButton
        type="blue"
        iconType="add"
        text={text}
        onPress={() => setOpen(true)}
        style={{ alignSelf: 'center' }}
      />
      {renderModal({ modalVisible: isOpen, closeModal: () => setOpen(false) })}
    </>
  );
}
