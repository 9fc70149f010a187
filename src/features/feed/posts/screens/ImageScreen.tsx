import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { ButtonSlideUp, type ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { unasked, useLeave } from '#/core/navigation/useLeave';
import { tellFailure, tellFailureAs } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { useTimeAgo } from '#/core/useTimeAgo';
import { AddImageModal } from '#/features/profile/editing/components/AddImageModal';
import { useTranslation } from '#/i18n';
import { InspirationActions } from '../../actions';
import { PostAuthor } from '../../components/PostAuthor';
import { getInspirationAuthor, getInspirationSource } from '../../postAuthors';
import { ImageScreenHeader } from '../components/ImageScreenHeader';
import { PictureSlides } from '../components/PictureSlides';
import { PostCaption } from '../components/PostCaption';
import { ViewerBody } from '../components/ViewerBody';
import { ViewerFrame } from '../components/ViewerFrame';
import { goBackSoon } from '../goBackSoon';
import { useBoardPictures } from '../useBoardPictures';
import { useReportButton } from '../useReportButton';

/** The pictures of a student's board, one at a time. */
export function ImageScreen({ route, navigation }: ScreenProps<'Image'>) {
  const { t } = useTranslation();
  const studentId = useAppSelector((state) => state.user.current.studentId);
  const menu = useRef<SlideUpHandle>(null);
  const captionField = useRef<TextInput>(null);
  const { board, boardId, pictures, picture, index, show, state, load } = useBoardPictures(route.params);
  const timeAgo = useTimeAgo(picture?.created);
  /** The text of the editor while that is open. */
  const [draft, setDraft] = useState<string | null>(null);
  const [isPinning, setPinning] = useState(false);
  const [saveCaption, saving] = useSend(InspirationActions.onSetInspirationCaptionRequest);
  const [deletePicture, deleting] = useSend(InspirationActions.onDeleteInspirationRequest);
  const reportButton = useReportButton(
    { entityType: 'INSPIRATION', entityId: picture?.id ?? route.params.initialInspirationId },
    picture?.loggedInUserHasReported,
  );

  const edit = () => {
    setDraft(picture?.caption ?? '');
    menu.current?.hide();
    setTimeout(() => captionField.current?.focus(), 500);
  };
  const endEditing = () => setDraft(null);
  const isEditing = draft !== null;
  const leave = useLeave({ isBusy: isEditing && saving, isChanged: isEditing && draft !== (picture?.caption ?? '') });
  useBackKey(isEditing ? () => leave(endEditing) : undefined);
  const save = () => {
    if (!picture || draft === null) return;
    saveCaption(
      { caption: draft, inspirationId: picture.id },
      {
        // What was typed since then is not saved yet.
        onDone: () => setDraft((now) => (now === draft ? null : now)),
        onFailed: tellFailureAs(t('feed.descriptionNotChanged')),
      },
    );
  };
  const remove = () => {
    if (!picture || !boardId) return;
    deletePicture(
      { collectionId: Number(boardId), inspirationId: picture.id },
      {
        onDone: () => {
          menu.current?.hide();
          goBackSoon(navigation);
        },
        onFailed: (error) => {
          menu.current?.hide();
          tellFailure(error);
        },
      },
    );
  };
  const askBeforeRemoving = () =>
    askBefore(t('inspirationCollection.confirmDelete.title'), t('inspirationCollection.confirmDelete.body'), remove);

  const isOwner = Boolean(studentId) && (picture?.student ?? board?.student)?.id === studentId;
  const ownerButtons: ButtonSlideUpItem[] = [
    { type: 'cancel', text: t('imageScreen.edit.editDescription'), onPress: edit },
    {
      type: 'delete',
      text: t('imageScreen.deleteImage'),
      loading: deleting,
      onPress: askBeforeRemoving,
    },
  ];
  const author = (
    <PostAuthor
      darkMode
      subString={timeAgo}
      author={getInspirationAuthor(picture)}
      source={getInspirationSource(picture)}
    />
  );

  return (
    <ViewerFrame
      header={
        <ImageScreenHeader
          goBack={navigation.goBack}
          title={board?.hobby ? t.dynamic(`general.tagList.${board.hobby.hobbyId}`, board.hobby.hobbyName) : ''}
          onEdit={picture && (() => menu.current?.show())}
          isEditing={isEditing}
          onCancel={() => leave(endEditing, unasked)}
          onSave={save}
          saveLoading={saving}
        />
      }
      editor={
        picture &&
        isEditing && (
          <>
            {author}
            <BasicImage pictureUrl={picture.image?.default} style={styles.picture} />
            <PostCaption editing caption={draft} setCaption={setDraft} captionRef={captionField} />
          </>
        )
      }
    >
      {!picture ? (
        <LoadStatus color={color.slateLight} state={state} onRetry={load} />
      ) : (
        <ViewerBody
          author={author}
          target={{ entityType: 'INSPIRATION', entityId: picture.id }}
          object={picture}
          caption={picture.caption}
          onPressZeltora={() => setPinning(true)}
        >
          <PictureSlides
            key={pictures.map(({ id }) => id).join()}
            pictureUrls={pictures.map(({ image }) => image?.default)}
            index={index}
            onChangeIndex={show}
          />
        </ViewerBody>
      )}
      {picture && (
        <AddImageModal
          modalVisible={isPinning}
          closeModal={() => setPinning(false)}
          image={{ uri: picture.image?.default ?? '', inspirationId: picture.id }}
        />
      )}
      <ButtonSlideUp
        slideUpRef={menu}
        title={t('imageScreen.edit.handleImage')}
        buttons={isOwner ? ownerButtons : [reportButton]}
      />
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 1 } });
