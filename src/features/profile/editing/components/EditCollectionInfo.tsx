/*
 * Runs the form for a board's hobby, title and caption, for a new board as well as an existing
 * one; whether `board` is given decides which. The starting values come from the store's copy
 * where there is one, the schema checks what is entered, and the parent receives the result ready
 * for its request. The parent also does the sending and closing, and reports its progress through
 * `submitLoading`. The hobbies to choose from are read from the store and requested if that list
 * is empty.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { useRecordForm } from '#/core/useRecordForm';
import { useTranslation } from '#/i18n';
import { askForCurrent, MetadataActions } from '../../actions';
import type { BoardRecord, HobbyDTO } from '../../types';
import { type BoardForm, boardDefaults, boardSchema } from '../boardForm';

/**
 * `hobby` carries the details of the hobby when they are known, and otherwise just the same id as
 * `hobbyId`.
 */
export interface BoardInfo {
  title: string;
  caption: string;
  hobbyId: number;
  hobby: HobbyDTO | { hobbyId: number };
}

interface Props {
  /** What is changed; without it the form is for a new board. */
  board?: BoardRecord;
  onSubmit: (info: BoardInfo) => void;
  submitText: string;
  submitLoading: boolean;
  onCancel: () => void;
}

/** What a board is about, and what it is called. */
export function EditCollectionInfo({ board, onSubmit, submitText, submitLoading, onCancel }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hobbies = useAppSelector((state) => state.metadata.hobbies.list);
  // One that is gone by now is left for the service to refuse, so that nothing typed goes with it.
  const newest = useAppSelector(({ user }) => user.current.inspirationCollections?.find(({ id }) => id === board?.id));
  const { control, submit, isAsking, isChanged } = useRecordForm<BoardForm>({
    resolver: valibotResolver(boardSchema),
    // The store's copy goes before the prop, so what a refresh brings in is used. The prop steps
    // in when the board is no longer in the list. A new board has neither, and the form starts
    // empty.
    getDefaults: () => boardDefaults(newest ?? board),
    refresh: board && askForCurrent,
    rules: { choices: ['hobbyId'] },
    // The form keeps the hobby as a list, and the schema lets it through with exactly one entry,
    // so taking the first is enough: a list with 4 gives 4.
    onSubmit: ({ title, caption, hobbyId: [hobbyId] }) => {
      // If the hobbies are not loaded, or this one is not among them, the id alone still makes a
      // valid value.
      const hobby = hobbies.find(({ id }) => id === hobbyId) ?? { hobbyId };
      onSubmit({ title, caption, hobbyId, hobby });
    },
    onFailed: tellFailure,
  });

  // Reads the store directly instead of `hobbies`, which keeps the list out of the dependencies.
  // Otherwise a change of the list would run the effect again.
  useEffect(() => {
    // They come with the start of the app, unless that failed.
    if (!getState().metadata.hobbies.list.length) dispatch(MetadataActions.onGetHobbiesRequest({}, tellFailure));
  }, [dispatch]);
  // Covers both waits of a save: the form's own refresh beforehand and the parent's request after
  // it.
  const isSaving = submitLoading || isAsking;

  // An existing board without changes is simply closed by the submit button, with no refresh and
  // no request. A new board goes through `submit` even when untouched, so that the schema can turn
  // down its empty fields.
  return (
    <>
      <LockedWhile isSaving={isSaving} style={styles.fields}>
        <FormSelectInput
          control={control}
          name="hobbyId"
          darkMode
          header={t('userProfile.zelBoard.editBoardCard.area')}
          placeholder={t('userProfile.zelBoard.editBoardCard.selectArea')}
          data={hobbies.map(({ id, hobbyName }) => ({ id, label: t.dynamic(`general.tagList.${id}`, hobbyName) }))}
        />
        <FormTextInput
          control={control}
          name="title"
          darkMode
          header={t('userProfile.zelBoard.editBoardCard.titleHeader')}
          placeholder={t('userProfile.zelBoard.editBoardCard.titlePlaceholder')}
        />
        <FormTextInput
          control={control}
          name="caption"
          darkMode
          header={t('userProfile.zelBoard.editBoardCard.captionHeader')}
          placeholder={t('userProfile.zelBoard.editBoardCard.captionPlaceholder')}
        />
      </LockedWhile>
      <CancelSubmitBar
        darkMode
        submitText={submitText}
        submitLoading={isSaving}
        isChanged={isChanged}
        onCancel={onCancel}
        onSubmit={board && !isChanged ? onCancel : submit}
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
