/*
 * Draws one candidate as a row with picture, name, an optional rank and as much of the
 * presentation as the caller asks for. The record is read from the store by id, so the row follows
 * changes there. Controls such as buttons come in as children and stand at the end of the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';

interface Props {
  candidateId: number;
  /** In a ranking, from 1. */
  position?: number;
  /** How much of the presentation shows at first; "all" of it, or "none". */
  lines?: number | 'all' | 'none';
  /**
   * Pressing the picture or the name calls it; the presentation and the children are left out.
   */
  onPress?: () => void;
  /** What can be done with it. */
  children?: ReactNode;
}

/** Somebody who can be voted for. */
export function CandidateRow({ candidateId, position, lines = 'none', onPress, children }: Props) {
  // Until the record is in the store, the row has neither name nor text.
  const { name, text, logoUrl } = useAppSelector(({ electionCandidate }) => electionCandidate.items[candidateId]) ?? {};
  // Boolean(text) matters: an empty string left over from && would be rendered straight into a
  // View, which React Native does not allow outside a text component.
  return (
    <View style={styles.row}>
      <View>
        <Avatar pictureUrl={logoUrl} size={50} name={name} onPress={onPress} />
        {position !== undefined && (
          <View style={styles.position}>
            <CustomText bold size="medium" color={color.white}>
              {position}
            </CustomText>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <CustomText bold numberOfLines={2} onPress={onPress}>
          {name}
        </CustomText>
        {Boolean(text) && lines === 'all' && <CustomText>{text}</CustomText>}
        {Boolean(text) && typeof lines === 'number' && <ReadMoreText numberOfLines={lines}>{text}</ReadMoreText>}
      </View>
      {children}
    </View>
  );
}

/**
 * The badge lies over the corner of the picture, and pointerEvents lets a press there reach the
 * picture. Its radius is half of 22, which makes it round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  position: {
    position: 'absolute',
    top: -4,
    left: -4,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
    pointerEvents: 'none',
  },
  texts: { flex: 1 },
});
