/*
 * Draws a square of the same shape as a board, but with four words on a gradient in place of
 * pictures. The label lies over the middle words and the button over the lower edge; the button
 * holds the whole way to a new board, so this page keeps no state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { tightSize } from '#/components/buttons/tightSize';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BoardLabel } from './BoardLabel';
import { CreateCollectionButton } from './CreateCollectionButton';

/**
 * The order is the place on the page: the first two fill the upper half, the last two the lower.
 * Each word is also the end of a translation key, so renaming one breaks its text.
 */
const QUARTERS = ['passion', 'inspiration', 'vision', 'interest'] as const;

/** The last page of the own boards: the way to another one. */
export function CreateBoardPage({ size }: { size: number }) {
  const { t } = useTranslation();
  // Each quarter draws only its inner edges: index 0 the right and the bottom, index 3 the left
  // and the top. Two borders of 3.5 meet along each line, which makes a white cross 7 wide, as
  // wide as the spacing between the pictures of `BoardPage`.
  return (
    <LinearGradient
      colors={[color.azureBlue, color.tiffanyBlue]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={[styles.board, { width: size, height: size }]}
    >
      {QUARTERS.map((name, index) => (
        <View
          key={name}
          style={[
            styles.quarter,
            index % 2 ? { borderLeftWidth: 3.5 } : { borderRightWidth: 3.5 },
            index < 2 ? { borderBottomWidth: 3.5 } : { borderTopWidth: 3.5 },
          ]}
        >
          <CustomText bold fontSize={tightSize(16)} color={color.white} textAlign="center">
            {t(`userProfile.zelBoard.createBoardCard.${name}`)}
          </CustomText>
        </View>
      ))}
      <BoardLabel width={0.7 * size}>
        <CustomText bold textAlign="center">
          {t('userProfile.zelBoard.createBoardCard.createBoard')}
        </CustomText>
      </BoardLabel>
      <View style={styles.button}>
        <CreateCollectionButton align="center" />
      </View>
    </LinearGradient>
  );
}

/**
 * Wrapping at two halves a line makes the grid of two by two. The button is absolute so that it
 * doesn't become a further item of it, and spans the full width so that it has room to be centred
 * in.
 */
const styles = StyleSheet.create({
  board: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', borderRadius: 12, overflow: 'hidden' },
  quarter: {
    width: '50%',
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 5,
    borderColor: color.white,
  },
  button: { position: 'absolute', bottom: 12, left: 0, right: 0 },
});
