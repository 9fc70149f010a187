import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/containers/CustomModal';
import { ClearOfEdges } from '#/components/containers/windowInsets';
import { AddImageSlideUp } from '#/components/sheets/AddImageSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { showAlert } from '#/platform/window/alert';
import { AddImageView, type DescribedPicture } from './AddImageView';

interface PinnedImage {
  uri: string;
  inspirationId: number;
}

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  /** A picture from any board; without it a new one is taken or picked. */
  image?: PinnedImage;
  /** The board that gets the picture; without it the student chooses one. */
  collectionId?: number;
  onUploadSuccess?: () => void;
}

/** Puts a picture on a board of one's own. */
export function AddImageModal({ modalVisible = false, closeModal, image, collectionId, onUploadSuccess }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { fullName, studentId } = useAppSelector((state) => state.user.current);
  const [pin, pinning] = useSend(InspirationActions.onPinInspirationRequest);
  const [upload, uploading] = useSend(InspirationActions.onCreateInspirationRequest);
  const isBusy = pinning || uploading;

  const send = (picture: PickedImage | PinnedImage, { caption, collectionId: chosenId }: DescribedPicture) => {
    const boardId = chosenId ?? collectionId;
    if (boardId === undefined) return;
    const onFailed = () => showAlert(t('userProfile.imageUpload.errors.uploadError'));
    const done = () => {
      closeModal();
      // Who was on the board already sees the picture appear.
      if (chosenId) navigation.push('Gallary', { name: fullName, userId: studentId, initialCollectionId: boardId });
    };
    if ('inspirationId' in picture) {
      pin({ caption, collectionId: boardId, inspirationId: picture.inspirationId }, { onDone: done, onFailed });
    } else {
      const onDone = () => {
        done();
        onUploadSuccess?.();
      };
      upload({ caption_0: caption, collectionId: boardId, image_0: picture }, { onDone, onFailed });
    }
  };

  return (
    <CustomModal visible={modalVisible} safeArea={false} backgroundColor={color.transparent} onClose={closeModal}>
      <Picture
        image={image}
        asksForBoard={collectionId === undefined}
        isBusy={isBusy}
        onSubmit={send}
        onCancel={closeModal}
      />
    </CustomModal>
  );
}

interface PictureProps {
  image?: PinnedImage;
  asksForBoard: boolean;
  isBusy: boolean;
  onSubmit: (picture: PickedImage | PinnedImage, description: DescribedPicture) => void;
  onCancel: () => void;
}

/** Each opening starts anew, with a sheet that asks for a picture unless one is given. */
function Picture({ image, asksForBoard, isBusy, onSubmit, onCancel }: PictureProps) {
  const { t } = useTranslation();
  const picker = useRef<SlideUpHandle>(null);
  const [picked, setPicked] = useState<PickedImage>();
  const picture = image ?? picked;
  const isGiven = Boolean(image);

  useEffect(() => {
    if (!isGiven) picker.current?.show();
  }, [isGiven]);

  return (
    <>
      {picture && (
        <View style={styles.page}>
          <ClearOfEdges>
            <AddImageView
              image={picture}
              showCollectionSlider={asksForBoard}
              submitText={t('general.actions.uploadImage')}
              loading={isBusy}
              onCancel={onCancel}
              onSubmit={(description) => onSubmit(picture, description)}
            />
          </ClearOfEdges>
        </View>
      )}
      <AddImageSlideUp
        slideUpRef={picker}
        onSetImage={(chosen) => {
          setPicked(chosen);
          picker.current?.hide();
        }}
        onClose={() => {
          if (!picture) onCancel();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.transparentDarkGrey } });
