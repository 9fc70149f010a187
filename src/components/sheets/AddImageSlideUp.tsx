/*
 * Offers the camera and the gallery as two buttons of a ButtonSlideUp and hands the choice to
 * openImagePicker, together with the caller's callback and the two picture options. A press does
 * not hide the sheet here: it stays up until `onSetImage` closes it through the ref.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { Ref } from 'react';
import { color } from '#/components/theme';
import { openImagePicker } from '#/core/sharedUtils';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { ButtonSlideUp } from './ButtonSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

interface AddImageSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  /** The caller closes the sheet in it. */
  onSetImage: (picture: PickedImage) => void;
  onClose?: () => void;
  /** Keeps the picture's own proportions in place of the square crop. */
  freeSize?: boolean;
  base64?: boolean;
}

/** A picture from the camera or from the gallery. */
export function AddImageSlideUp({
  slideUpRef,
  onSetImage,
  onClose,
  freeSize = false,
  base64 = false,
}: AddImageSlideUpProps) {
  const { t } = useTranslation();
  // Both buttons go through here, so they differ in their source alone. The two strings are passed
  // on as they stand, and their spelling has to agree with what openImagePicker takes.
  const pick = (source: 'camera' | 'gallary') => openImagePicker(source, onSetImage, freeSize, base64);
  return (
    <ButtonSlideUp
      slideUpRef={slideUpRef}
      title={t('general.actions.uploadImage')}
      onClose={onClose}
      buttons={[
        {
          text: t('addImageSlideUp.takePicture'),
          type: 'add',
          icon: <MaterialIcons name="camera-alt" size={25} color={color.white} />,
          onPress: () => pick('camera'),
        },
        {
          text: t('addImageSlideUp.openGallery'),
          type: 'add',
          icon: <MaterialIcons name="collections" size={25} color={color.white} />,
          onPress: () => pick('gallary'),
        },
      ]}
    />
  );
}
