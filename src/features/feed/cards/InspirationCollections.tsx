/*
 * Lists boards side by side in a strip, with the hobby above the pictures and the owner and title
 * below. A touch on the pictures or the title opens the owner's gallery at that board, while the
 * avatar leads to the owner's profile.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import type { FeedItemOf } from '../types';

/**
 * Grows with the window: one 390 wide gives 0.6 * 390 + 10 = 244. Both the board and its pictures
 * take this width, so they line up.
 */
const SIDE = 0.6 * WINDOW_WIDTH + 10;

/** Boards of other students, by hobby. */
export function InspirationCollections({ item }: { item: FeedItemOf<'inspirationCollections'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // A missing and an empty list both end here, so no header stands above an empty strip. The hooks
  // have to stay above this return, since React needs them in the same order on every draw.
  if (!item.objects?.length) return null;
  return (
    <CardWithTab type="zelInspirations">
      <CardHeader text={t('zelInspirations.subTitle')} />
      <CardStrip>
        {item.objects.map(({ id, title, hobby, inspirations, student }) => {
          // Made anew for each board, as it closes over that board's number. `student` may be
          // missing, in which case `userId` and `name` go along as undefined.
          const open = () =>
            navigation.push('Gallary', { userId: student?.id, initialCollectionId: id, name: student?.fullName });
          return (
            <View key={id} style={styles.board}>
              <CustomText fontStyle="italic" color={color.grayLight}>
                {t.dynamic(`general.tagList.${hobby?.hobbyId}`, hobby?.hobbyName)}
              </CustomText>
              <ImageBoard
                size={SIDE}
                spacing={5}
                borderRadius={5}
                pictureUrlList={inspirations?.map(({ image }) => image?.small)}
                onPressImage={open}
              />
              <View style={styles.owner}>
                {student && (
                  <Avatar
                    pictureUrl={student.pictureUrl}
                    size={20}
                    name={student.fullName}
                    onPress={() => navigateToUser(student)}
                  />
                )}
                <CustomText bold numberOfLines={1} onPress={open} style={styles.title}>
                  {title}
                </CustomText>
              </View>
            </View>
          );
        })}
      </CardStrip>
    </CardWithTab>
  );
}

/**
 * The fixed width of the board gives `flex: 1` something to fill, so a long title is cut to one
 * line instead of widening its column.
 */
const styles = StyleSheet.create({
  board: { width: SIDE, gap: 5 },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1 },
});
