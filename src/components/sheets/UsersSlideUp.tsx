/*
 * Turns users into the rows of a `ListSlideUp`, where a tap runs `onPressUser` or else opens the
 * user's page. A missing or empty title gives way to the translated prompt, and without `users`
 * the list gets no rows.
 */
import type { Ref } from 'react';
import { navigateToUser, type UserToOpen } from '#/core/navigation/navigateTo';
import { useTranslation } from '#/i18n';
import { ListSlideUp } from './ListSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

interface UsersSlideUpProps<User extends UserToOpen> {
  slideUpRef: Ref<SlideUpHandle>;
  users?: User[];
  title?: string;
  subTitle?: string;
  /** In place of opening the student's page. */
  onPressUser?: (user: User) => void;
}

/**
 * The type parameter lets `onPressUser` receive the caller's own user type, extra fields included.
 */
export function UsersSlideUp<User extends UserToOpen>({
  slideUpRef,
  users = [],
  title,
  subTitle,
  onPressUser = navigateToUser,
}: UsersSlideUpProps<User>) {
  const { t } = useTranslation();
  return (
    <ListSlideUp
      slideUpRef={slideUpRef}
      title={title || t('general.actions.selectUser')}
      subTitle={subTitle}
      rows={users.map((user) => ({
        key: user.id,
        name: user.fullName ?? '',
        pictureUrl: user.pictureUrl,
        onPress: () => onPressUser(user),
      }))}
    />
  );
}
