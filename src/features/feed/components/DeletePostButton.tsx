/*
 * Shows a button with three dots that opens a menu, whose single entry deletes the post after a
 * question. The kind of post decides which of two requests is sent, and both share the same
 * handling of the outcome. The menu stays open with its entry marked as loading until the answer
 * comes, then hides whether the request succeeded or failed.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import { Pressable } from 'react-native';
import { ButtonSlideUp } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { PostActions } from '../actions';
import type { EntityTarget } from '../types';

export interface DeletePostButtonProps extends EntityTarget {
  /**
   * Both ids go along with the request unchanged, and either may be left out.
   */
  zelClubId?: number;
  zelEventId?: number;
}

/** Lets those who run a club or an event take a post out of it. */
export function DeletePostButton({ entityId, entityType, zelClubId, zelEventId }: DeletePostButtonProps) {
  const { t } = useTranslation();
  const menu = useRef<SlideUpHandle>(null);
  const [deleteStudentPost, deletingStudentPost] = useSend(UserActions.onDeleteStudentPostRequest);
  const [deleteInstagramPost, deletingInstagramPost] = useSend(PostActions.onDeleteInstagramPostRequest);

  const remove = () => {
    // Both requests are given the id as a number, whatever form entityId came in.
    const id = Number(entityId);
    const place = { zelClubId, zelEventId };
    const outcome = {
      onDone: () => menu.current?.hide(),
      onFailed: (error: RequestError) => {
        menu.current?.hide();
        tellFailure(error);
      },
    };
    // Only Instagram posts have a request of their own; every other entityType is treated as a
    // student post.
    if (entityType === 'INSTAGRAM_POST') deleteInstagramPost({ instagramPostId: id, ...place }, outcome);
    else deleteStudentPost({ studentPostId: id, ...place }, outcome);
  };
  // Hands remove on as a callback instead of calling it, so pressing the entry does not itself
  // send anything.
  const askFirst = () => askBefore(t('zelClub.verifyDeletePostTitle'), t('zelClub.verifyDeletePostBody'), remove);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('zelClub.handleZelNow')}
        hitSlop={7}
        onPress={() => menu.current?.show()}
      >
        <MaterialIcons name="more-horiz" size={30} color={color.slate} />
      </Pressable>
      <ButtonSlideUp
        slideUpRef={menu}
        title={t('zelClub.handleZelNow')}
        buttons={[
          {
            type: 'delete',
            text: t('zelClub.deleteZelNow'),
            loading: deletingStudentPost || deletingInstagramPost,
            onPress: askFirst,
          },
        ]}
      />
    </>
  );
}
