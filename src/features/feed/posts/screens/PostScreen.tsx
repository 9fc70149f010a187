import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSlideUp, type ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { useTimeAgo } from '#/core/useTimeAgo';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { HobbyTags } from '../../components/HobbyTags';
import { PostAuthor } from '../../components/PostAuthor';
import { entitySelector } from '../../selectors';
import type { InspirationDTO, PostDTO } from '../../types';
import { ImageScreenHeader } from '../components/ImageScreenHeader';
import { PictureSlides } from '../components/PictureSlides';
import { ViewerBody } from '../components/ViewerBody';
import { ViewerFrame } from '../components/ViewerFrame';
import { goBackSoon } from '../goBackSoon';
import { shownPost } from '../shownPost';
import { useLoadEntity } from '../useLoadEntity';
import { useReportButton } from '../useReportButton';

/** One short post, as large as the screen. */
export function PostScreen({ route, navigation }: ScreenProps<'PostScreen'>) {
  const { entityType, entityId, initialIdx = 0 } = route.params;
  const target = { entityType, entityId };
  const { t } = useTranslation();
  const menu = useRef<SlideUpHandle>(null);
  const post = useAppSelector((state) => entitySelector(state, target)) as PostDTO | InspirationDTO | undefined;
  const timeAgo = useTimeAgo(post?.created);
  const studentId = useAppSelector((state) => state.authentication.instance?.studentId);
  const [index, setIndex] = useState(initialIdx);
  const [deletePost, deleting] = useSend(UserActions.onDeleteStudentPostRequest);
  // A known post shows at once, but others may have liked or commented it since.
  const { state, load, canAsk } = useLoadEntity(target, post !== undefined);
  const reportButton = useReportButton(target, post?.loggedInUserHasReported);

  const studentPost = post?.targetEntityType === 'STUDENT_POST' ? post : undefined;
  const isOwn = Boolean(studentId) && studentPost?.student?.id === studentId;
  const remove = () =>
    deletePost(
      {
        studentPostId: Number(entityId),
        zelClubId: studentPost?.zelClub?.id,
        zelEventId: studentPost?.zelEvent?.id,
      },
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
          author={<PostAuthor darkMode author={shown.author} source={shown.source} subString={timeAgo} />}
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
      ) : canAsk ? (
        <LoadStatus color={color.slateLight} state={state} onRetry={load} />
      ) : (
        <CustomText textAlign="center" color={color.slateLight} style={styles.missing}>
          {t('feed.postNotHeld')}
        </CustomText>
      )}
      <ButtonSlideUp
        slideUpRef={menu}
        title={t('zelClub.handleZelNow')}
        buttons={[isOwn ? deleteButton : reportButton]}
      />
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({ missing: { padding: 60 } });
