import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTimeAgo } from '#/core/useTimeAgo';
import { CollectionAuthorHeader } from '../components/CollectionAuthorHeader';
import { ImageScreenHeader } from '../components/ImageScreenHeader';
import { PictureSlides } from '../components/PictureSlides';
import { ViewerBody } from '../components/ViewerBody';
import { ViewerFrame } from '../components/ViewerFrame';
import { useBoardPictures } from '../useBoardPictures';

/** The pictures that an employer shows, one at a time. */
export function ZelFactorImageScreen({ route, navigation }: ScreenProps<'ZelFactorImage'>) {
  const { board, pictures, picture, index, show, state, load } = useBoardPictures(route.params);
  const timeAgo = useTimeAgo(picture?.created);
  const company = board?.company;

  return (
    <ViewerFrame header={<ImageScreenHeader header="zelFactor" title={board?.title} goBack={navigation.goBack} />}>
      {picture ? (
        <ViewerBody
          author={
            <CollectionAuthorHeader
              pictureUrl={company?.pictureUrl}
              title={company?.companyName}
              createdAgoString={timeAgo}
              navigateToAuthor={
                company
                  ? () =>
                      navigation.push('Company', {
                        companyId: company.companyId ?? company.id,
                        name: company.companyName,
                      })
                  : undefined
              }
            />
          }
          target={{ entityType: 'INSPIRATION', entityId: picture.id }}
          object={picture}
          caption={picture.caption}
        >
          <PictureSlides
            key={pictures.map(({ id }) => id).join()}
            pictureUrls={pictures.map(({ image }) => image?.default)}
            index={index}
            onChangeIndex={show}
          />
        </ViewerBody>
      ) : (
        <LoadStatus color={color.slateLight} state={state} onRetry={load} />
      )}
    </ViewerFrame>
  );
}
