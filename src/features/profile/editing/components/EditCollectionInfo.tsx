import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { useTranslation } from '#/i18n';
import { MetadataActions } from '../../actions';
import type { HobbyDTO } from '../../types';
import { type BoardForm, boardSchema } from '../boardForm';

export interface BoardInfo {
  title: string;
  caption: string;
  hobbyId: number;
  hobby: HobbyDTO | { hobbyId: number };
}

interface Props {
  /** Gets nothing where nothing has changed. */
  onSubmit: (info: BoardInfo | null) => void;
  submitText: string;
  submitLoading: boolean;
  onCancel: () => void;
  initialTitle?: string;
  initialCaption?: string;
  initialHobbyId?: number;
}

/** What a board is about, and what it is called. */
export function EditCollectionInfo({
  onSubmit,
  submitText,
  submitLoading,
  onCancel,
  initialTitle = '',
  initialCaption = '',
  initialHobbyId,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hobbies = useAppSelector((state) => state.metadata.hobbies.list);
  const { control, handleSubmit } = useForm<BoardForm>({
    resolver: valibotResolver(boardSchema),
    defaultValues: {
      title: initialTitle,
      caption: initialCaption,
      hobbyId: initialHobbyId === undefined ? [] : [initialHobbyId],
    },
  });
  const { isDirty } = useFormState({ control });

  useEffect(() => {
    // They come with the start of the app, unless that failed.
    if (!getState().metadata.hobbies.list.length) dispatch(MetadataActions.onGetHobbiesRequest({}, tellFailure));
  }, [dispatch]);

  const submit = handleSubmit(({ title, caption, hobbyId: [hobbyId] }) => {
    const isSame = title === initialTitle && caption === initialCaption && hobbyId === initialHobbyId;
    const hobby = hobbies.find(({ id }) => id === hobbyId) ?? { hobbyId };
    onSubmit(isSame ? null : { title, caption, hobbyId, hobby });
  });

  return (
    <>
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
      <CancelSubmitBar
        darkMode
        submitText={submitText}
        submitLoading={submitLoading}
        isChanged={isDirty}
        onCancel={onCancel}
        onSubmit={submit}
      />
    </>
  );
}
