/*
 * Shows a modal for writing a short post and publishes it. Caption, tags and pictures form one
 * draft, kept outside the component under a place made of student, club and event, and each field
 * writes to it through change. Publishing moves the draft into sent, which the locked form shows
 * until the answer comes, and empties the place. Success closes the modal; failure merges the sent
 * post with anything begun since. Closing by the header's button discards the draft, while
 * onWayBack only hides the modal.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomModal } from '#/components/containers/CustomModal';
import { FormFields } from '#/components/containers/FormFields';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomSelectInput } from '#/components/inputs/CustomSelectInput';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { AddImageSlideUp } from '#/components/sheets/AddImageSlideUp';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { draftOf, keepDraft, useDraft } from '#/core/drafts';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLeave } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { unique } from '#/core/unique';
import { useSend } from '#/core/useSend';
import { MetadataActions, UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { useHoldOnLoss } from '#/platform/window/secondTap';
import { PickedPicture } from './PickedPicture';

interface Props {
  modalVisible: boolean;
  closeModal: () => void;
  /** Of whom the post will be: the student, or a club in whose name they write. */
  pictureUrl: string | null | undefined;
  /** Where the post goes; without either it goes into everybody's feed. */
  zelClubId?: number;
  zelEventId?: number;
  onPublished?: () => void;
}

interface Draft {
  caption: string;
  /**
   * Ids of the chosen hobbies, without the fixed tag that is shown beside them.
   */
  tags: (number | string)[];
  /** The last picked first. */
  pictures: PickedImage[];
}

const EMPTY: Draft = { caption: '', tags: [], pictures: [] };

/** Every post has this tag. It is the app's own and never sent. */
const LIFE_AS_A_STUDENT = { id: -1, label: 'Life as a Student' };

/** Writes a short post, with hobby tags and pictures if wanted. */
export function CreateZelNowModal({ modalVisible, closeModal, pictureUrl, zelClubId, zelEventId, onPublished }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hobbies = useAppSelector((state) => state.metadata.hobbies.list).map(({ id, hobbyName }) => ({
    id,
    label: t.dynamic(`general.tagList.${id}`, hobbyName),
  }));
  const field = useRef<TextInput>(null);
  const tagPicker = useRef<SlideUpHandle>(null);
  const picturePicker = useRef<SlideUpHandle>(null);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  // A missing club or event leaves its part blank, so the draft for the general feed is kept apart
  // from that of any club: student 7 gets "7 post 3 " for club 3, and the same key without the 3
  // for the feed.
  const place = `${ownId} post ${zelClubId ?? ''} ${zelEventId ?? ''}`;
  const written = useDraft(place, EMPTY);
  // Copy of the post on its way. The draft is emptied as soon as it is sent, so without this copy
  // the form would go blank during the wait.
  const [sent, setSent] = useState(EMPTY);
  const [isTextMissed, setTextMissed] = useState(false);
  const [send, publishing] = useSend(UserActions.onCreateStudentPostRequest);
  const { caption, tags, pictures } = publishing ? sent : written;
  // A ref, because onDone runs long after the render that created it and would otherwise see
  // modalVisible as it was when publish was pressed.
  const isOpen = useRef(modalVisible);
  useHoldOnLoss(pictures.length);
  const isBlank = caption.trim() === '';

  useEffect(() => {
    isOpen.current = modalVisible;
    // They come with the start of the app, unless that failed.
    if (modalVisible && !getState().metadata.hobbies.list.length) dispatch(MetadataActions.onGetHobbiesRequest());
  }, [modalVisible, dispatch]);

  // Starts from the kept draft rather than the rendered one, so changes that follow each other
  // before a render do not undo one another.
  const change = (changed: Partial<Draft>) => keepDraft(place, { ...draftOf(place, EMPTY), ...changed });
  const setCaption = (changed: string) => change({ caption: changed });
  // Discards the draft as well as hiding the modal. Where the text should survive, closeModal is
  // used by itself.
  const close = () => {
    closeModal();
    keepDraft(place, EMPTY);
    setTextMissed(false);
  };
  const isStarted = !isBlank || tags.length > 0 || pictures.length > 0;
  // While publishing there is nothing to lose by leaving: the place has been emptied and the
  // request carries the post.
  const leave = useLeave({ isChanged: modalVisible && isStarted && !publishing });
  const publish = () => {
    // Set on a blank caption and reset on a good one. The error also needs isBlank to show, so it
    // disappears with the first letter typed, before publish is pressed again.
    setTextMissed(isBlank);
    if (isBlank) return;
    setSent(written);
    // Whoever leaves the page and comes back before the answer must not find it there to be published again.
    keepDraft(place, EMPTY);
    // Tags travel as one string, so 4 and 9 become "4,9". The fixed tag is not among them, as it
    // is added only for display.
    send(
      { image: pictures, caption, hobbyIds: tags.join(), zelClubId, zelEventId },
      {
        onDone: () => {
          // Whoever went on meanwhile stays there.
          if (isOpen.current) onPublished?.();
          closeModal();
        },
        onFailed: (error) => {
          // The modal may have been closed and opened again during the wait, and a new post begun
          // at the same place; reading it here keeps that from being overwritten.
          const since = draftOf(place, EMPTY);
          // The failed caption goes first, on lines of its own. Tags are made unique because both
          // posts may carry the same one. Pictures are joined the other way round, since the
          // latest stands first: c picked since, with b and a sent, gives c, b, a.
          keepDraft(place, {
            caption: [caption, since.caption].filter(Boolean).join('\n'),
            tags: unique([...tags, ...since.tags]),
            pictures: [...since.pictures, ...pictures],
          });
          tellFailure(error);
        },
      },
    );
  };

  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white} onShow={() => field.current?.focus()}>
      <DefaultNavigationHeader
        leftIsClose
        // A post on its way is kept until the service has it.
        onPressLeft={() => leave(publishing ? closeModal : close)}
        // One press of a key is easily made by mistake: what was written waits for the next opening.
        onWayBack={closeModal}
        topTitle={t('zelNow.createZelNowModal.subHeader')}
        bottomTitle={t('zelNow.title')}
        actionButtonsWidth={115}
        centerPadding={0}
        rightItem={
          <CustomButton
            type="transparentLightAction"
            text={t('general.actions.publish')}
            loading={publishing}
            onPress={publish}
          />
        }
      />
      <FormFields isSaving={publishing} style={styles.content}>
        <View style={[styles.row, styles.writing]}>
          <Avatar pictureUrl={pictureUrl} size={35} />
          <View style={styles.share}>
            <CustomTextInput
              ref={field}
              mention
              disabled={publishing}
              value={caption}
              onChange={setCaption}
              placeholder={t('zelNow.inputPlaceholder')}
              errorMessage={isTextMissed && isBlank ? t('zelNow.inputMissingError') : undefined}
            />
          </View>
        </View>
        <SelectMentionBar text={caption} onSelect={setCaption} inputRef={field} />
        <CustomSelectInput
          multiSelect
          disabled
          value={[LIFE_AS_A_STUDENT.id, ...tags]}
          data={[LIFE_AS_A_STUDENT, ...hobbies]}
        />
        <View style={[styles.row, styles.buttons]}>
          <CustomButton
            style={styles.button}
            text={t('zelNow.createZelNowModal.addTags')}
            onPress={() => tagPicker.current?.show()}
          />
          <CustomButton
            style={styles.button}
            text={t('zelNow.createZelNowModal.addPicture')}
            onPress={() => picturePicker.current?.show()}
          />
        </View>
        <View style={styles.pictures}>
          {pictures.map((picture, index) => (
            <PickedPicture
              // One picture can be there twice.
              key={index}
              uri={picture.uri}
              position={index + 1}
              onRemove={() => change({ pictures: pictures.filter((_, other) => other !== index) })}
            />
          ))}
        </View>
      </FormFields>
      <SelectSlideUp
        slideUpRef={tagPicker}
        title={t('zelNow.createZelNowModal.pickTags')}
        multiSelect
        data={hobbies}
        selected={tags}
        onSelect={(selected) => change({ tags: selected })}
      />
      <AddImageSlideUp
        slideUpRef={picturePicker}
        onSetImage={(picture) => {
          // The pictures are read at the moment one arrives, so one added after the last render is
          // kept. Putting the new one in front keeps the order that Draft asks for.
          change({ pictures: [picture, ...draftOf(place, EMPTY).pictures] });
          picturePicker.current?.hide();
        }}
      />
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  content: { padding: 10, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  writing: { alignItems: 'flex-start' },
  share: { flex: 1 },
  buttons: { flexWrap: 'wrap' },
  button: { flexGrow: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap' },
});
