import type { UnknownAction } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ButtonSlideUp, type ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import type { RequestCallback } from '#/core/actions';
import { getTimeAgoStringNoHooks } from '#/core/dateTimeUtils';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { tellFailure } from '#/core/tellFailure';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { InspirationActions } from '../../actions';
import { HobbyTags } from '../../components/HobbyTags';
import { PostAuthor } from '../../components/PostAuthor';
import { entitySelector } from '../../selectors';
import type { InspirationDTO, PostDTO } from '../../types';
import { CompanyActions } from '../companyRequests';
import { ImageScreenHeader } from '../components/ImageScreenHeader';
import { PictureSlides } from '../components/PictureSlides';
import { ViewerBody } from '../components/ViewerBody';
import { ViewerFrame } from '../components/ViewerFrame';
import { goBackSoon } from '../goBackSoon';
import { shownPost } from '../shownPost';
import { useReportButton } from '../useReportButton';

type Ask = (id: number | string, cb: RequestCallback<unknown>) => UnknownAction;

/** A club's Instagram post can't be asked for by itself. */
const REQUESTS: Record<string, Ask | undefined> = {
  STUDENT_POST: (studentPostId, cb) => UserActions.onGetStudentPostRequest({ studentPostId }, cb),
  COMPANY_POST: (companyPostId, cb) => CompanyActions.onGetCompanyPostRequest({ companyPostId }, cb),
  INSPIRATION: (inspirationId, cb) => InspirationActions.onGetInspirationRequest({ inspirationId }, cb),
};

/** One short post, as large as the screen. */
export function PostScreen({ route, navigation }: ScreenProps<'PostScreen'>) {
  const { entityType, entityId, initialIdx = 0 } = route.params;
  const target = { entityType, entityId };
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const menu = useRef<SlideUpHandle>(null);
  const post = useAppSelector((state) => entitySelector(state, target)) as PostDTO | InspirationDTO | undefined;
  const studentId = useAppSelector((state) => state.authentication.instance?.studentId);
  const [index, setIndex] = useState(initialIdx);
  const [deleting, setDeleting] = useState(false);
  const ask = REQUESTS[entityType];
  const { state, load } = useLoad(ask && !post?.created ? `${entityType}-${entityId}` : null, (cb) =>
    (ask as Ask)(entityId, cb),
  );
  const reportButton = useReportButton(target, post?.loggedInUserHasReported);

  const studentPost = post?.targetEntityType === 'STUDENT_POST' ? post : undefined;
  const isOwn = Boolean(studentId) && studentPost?.student?.id === studentId;
  const remove = () => {
    setDeleting(true);
    const params = {
      studentPostId: Number(entityId),
      zelClubId: studentPost?.zelClub?.id,
      zelEventId: studentPost?.zelEvent?.id,
    };
    dispatch(
      UserActions.onDeleteStudentPostRequest(params, (error) => {
        setDeleting(false);
        menu.current?.hide();
        if (error) tellFailure(error);
        else goBackSoon(navigation);
      }),
    );
  };
  const deleteButton: ButtonSlideUpItem = {
    type: 'delete',
    text: t('zelClub.deleteZelNow'),
    loading: deleting,
    onPress: remove,
  };

  const shown = post && shownPost(post);
  return (
    <ViewerFrame
      header={
        <ImageScreenHeader
          header="zelNow"
          title={shown?.author.name}
          goBack={navigation.goBack}
          onEdit={post && (() => menu.current?.show())}
        />
      }
    >
      {post && shown ? (
        <ViewerBody
          author={
            <PostAuthor
              darkMode
              author={shown.author}
              source={shown.source}
              subString={getTimeAgoStringNoHooks(post.created)}
            />
          }
          target={target}
          object={post}
          caption={shown.caption}
          tags={<HobbyTags hobbies={studentPost?.hobbies} />}
        >
          {shown.pictureUrls.length > 0 ? (
            <PictureSlides
              pictureUrls={shown.pictureUrls}
              index={index}
              onChangeIndex={setIndex}
              showDots={shown.pictureUrls.length > 1}
            />
          ) : (
            <View style={{ height: 10 }} />
          )}
        </ViewerBody>
      ) : (
        <LoadStatus darkMode failed={state !== 'loading'} onRetry={load} />
      )}
      <ButtonSlideUp
        slideUpRef={menu}
        title={t('zelClub.handleZelNow')}
        buttons={[isOwn ? deleteButton : reportButton]}
      />
    </ViewerFrame>
  );
}
