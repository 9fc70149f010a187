/*
 * Shows a picture with a caption field and, if asked to, a slider of the student's own boards. The
 * caption and the chosen board are local state, while the boards come from the store. `submit`
 * checks the board first and the caption second, and shows an alert instead of going on when one
 * is missing. Sending is left to the parent, which reports back through `loading`; that locks the
 * fields and marks the submit button as busy.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { Separator } from '#/components/lists/Separator';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { CollectionSlider } from './CollectionSlider';
import { ModalPage } from './ModalPage';

export interface DescribedPicture {
  caption: string;
  /** The board that was chosen here. */
  collectionId?: number;
}

interface Props {
  /**
   * The type asks for `uri` alone, but the object may also carry `inspirationId`, and the bar
   * below looks for that key. A new picture counts as a change at once, a pinned one only when
   * something is typed.
   */
  image: { uri: string };
  showCollectionSlider: boolean;
  onSubmit: (picture: DescribedPicture) => void;
  onCancel: () => void;
  loading: boolean;
  submitText: string;
}

/** Asks what to say about a picture and, where that is open, which of the own boards it goes to. */
export function AddImageView({ image, showCollectionSlider, onSubmit, onCancel, loading, submitText }: Props) {
  const { t } = useTranslation();
  // Shared by the mention bar and the text input, so that both work on the same field.
  const field = useRef<TextInput>(null);
  // The fallback stands outside the selector. Inside, it would return a new array on each call and
  // look like a change of state.
  const collections = useAppSelector((state) => state.user.current.inspirationCollections) ?? [];
  // Stays undefined while the slider is hidden, and the parent then uses the board it already
  // knows.
  const [collectionId, setCollectionId] = useState<number>();
  const [caption, setCaption] = useState('');

  // At most one alert is shown per press. Blanks count as no caption: three spaces trim to nothing
  // and are turned down. A caption that passes is handed on as typed, without trimming.
  const submit = () => {
    if (showCollectionSlider && collectionId === undefined) {
      showAlert(t('userProfile.imageUpload.selectZelBoardUpload'));
    } else if (caption.trim() === '') showAlert(t('userProfile.imageUpload.imageDescription'));
    else onSubmit({ caption, collectionId });
  };

  return (
    <ModalPage
      title={t(
        showCollectionSlider ? 'userProfile.imageUpload.selectZelBoard' : 'userProfile.imageUpload.imageCaption',
      )}
    >
      <LockedWhile isSaving={loading} style={styles.fields}>
        {showCollectionSlider && (
          <>
            <CollectionSlider collections={collections} selectedCollection={collectionId} select={setCollectionId} />
            <Separator color={color.gray} />
          </>
        )}
        <BasicImage pictureUrl={image.uri} resizeMode="cover" style={styles.picture} />
        <SelectMentionBar darkMode text={caption} onSelect={setCaption} inputRef={field} />
        <CustomTextInput
          ref={field}
          mention
          darkMode
          value={caption}
          onChange={setCaption}
          placeholder={t('userProfile.imageUpload.captionPlaceholder')}
        />
      </LockedWhile>
      <CancelSubmitBar
        darkMode
        submitText={submitText}
        submitLoading={loading}
        isChanged={caption !== '' || !('inspirationId' in image)}
        onCancel={onCancel}
        onSubmit={submit}
      />
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 12, backgroundColor: color.grayDark },
});
