import { color } from '#/components/theme';
import { CustomModal } from './CustomModal';
import { FormFrame, type FormFrameProps } from './FormFrame';

interface Props extends FormFrameProps {
  visible: boolean;
  onShow?: () => void;
}

/** A form over the whole screen. What is inside starts anew at each opening. */
export function FormModal({ visible, onShow, ...form }: Props) {
  return (
    <CustomModal
      visible={visible}
      backgroundColor={form.darkMode ? color.transparentDarkGrey : color.white}
      onShow={onShow}
    >
      <FormFrame {...form} />
    </CustomModal>
  );
}
