/*
 * Puts a picture on a board, either by pinning one that already exists or by uploading a new one.
 * Without a given picture a sheet opens first, and what is picked there is kept in state. Either
 * kind then goes to the description form, whose submit ends in `send`, where the kind of picture
 * decides which request goes out. Both requests finish through `done`, which closes the modal and
 * may open the board.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/containers/CustomModal';
import { ClearOfEdges } from '#/components/containers/windowInsets';
import { AddImageSlideUp } from '#/components/sheets/AddImageSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { AddImageView, type DescribedPicture } from './AddImageView';

interface PinnedImage {
  uri: string;
  inspirationId: number;
}

interface PictureProps {
  closeModal: () => void;
  /** A picture from any board; without it a new one is taken or picked. */
  image?: PinnedImage;
  /** The board that gets the picture; without it the student chooses one. */
  collectionId?: number;
  onUploadSuccess?: () => void;
}

interface Props extends PictureProps {
  modalVisible?: boolean;
}

/** Puts a picture on a board of one's own. */
export function AddImageModal({ modalVisible = false, ...picture }: Props) {
  // The modal itself stays see-through and ignores the safe area, because the content draws its
  // own background. Until there is a picture, the sheet is all that is shown.
  return (
    <CustomModal
      visible={modalVisible}
      safeArea={false}
      backgroundColor={color.transparent}
      onClose={picture.closeModal}
    >
      <Picture {...picture} />
    </CustomModal>
  );
}

/**
 * Each opening starts anew, with a sheet that asks for a picture unless one is given. Once it is closed, what is still
 * being sent opens nothing.
 */
function Picture({ closeModal, image, collectionId, onUploadSuccess }: PictureProps) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const { fullName, studentId } = useAppSelector((state) => state.user.current);
  const [pin, pinning] = useSend(InspirationActions.onPinInspirationRequest);
  const [upload, uploading] = useSend(InspirationActions.onCreateInspirationRequest);
  const picker = useRef<SlideUpHandle>(null);
  const [picked, setPicked] = useState<PickedImage>();
  // A given picture wins over a picked one. From here on the code asks whether there is a picture,
  // not where it came from.
  const picture = image ?? picked;
  const isGiven = Boolean(image);

  // Depends on a boolean rather than on `image`, so a parent that passes a new but equal object
  // does not run the effect again.
  useEffect(() => {
    if (!isGiven) picker.current?.show();
  }, [isGiven]);

  const send = ({ caption, collectionId: chosenId }: DescribedPicture) => {
    // The choice from the form comes first. When the board is fixed the form has no slider and
    // returns no id, so a `collectionId` of 7 gives 7.
    const boardId = chosenId ?? collectionId;
    if (!picture || boardId === undefined) return;
    const onFailed = tellFailureAs(t('userProfile.imageUpload.errors.uploadError'));
    const done = () => {
      closeModal();
      // Who was on the board already sees the picture appear.
      if (chosenId) push('Gallary', { name: fullName, userId: studentId, initialCollectionId: boardId });
    };
    // The key tells the two kinds apart: a pin refers to the existing picture by its id, while a
    // new picture is sent along itself.
    if ('inspirationId' in picture) {
      pin({ caption, collectionId: boardId, inspirationId: picture.inspirationId }, { onDone: done, onFailed });
    } else {
      // `onUploadSuccess` belongs to uploads alone; a pin ends with `done`. It comes last, after
      // the modal was asked to close.
      const onDone = () => {
        done();
        onUploadSuccess?.();
      };
      upload({ caption_0: caption, collectionId: boardId, image_0: picture }, { onDone, onFailed });
    }
  };

  return (
    <>
      {picture && (
        <View style={styles.page}>
          <ClearOfEdges>
            <AddImageView
              image={picture}
              showCollectionSlider={collectionId === undefined}
              submitText={t('general.actions.uploadImage')}
              loading={pinning || uploading}
              onCancel={closeModal}
              onSubmit={send}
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
          // A sheet that is closed with no picture leaves nothing to describe, so the whole modal
          // goes with it. With a picture the form stays.
          if (!picture) closeModal();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.transparentDarkGrey } });
