import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { ZelCoinsIconSolid } from '#/components/icons/ZelCoinsIconSolid';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { TAB_COLORS } from './tabColors';

interface Props {
  children?: ReactNode;
  /** A card type word: it stands on the tab and gives its colour. Without one the card is still on its way. */
  type?: string;
  coins?: boolean;
  isPinned?: boolean;
}

/** A feed card with a coloured tab on its upper left. */
export function CardWithTab({ children, type, coins = false, isPinned = false }: Props) {
  const tabColor = TAB_COLORS[type ?? ''] ?? color.slate;
  return (
    <View style={styles.frame}>
      <View style={styles.row}>
        <View style={styles.tab}>
          <View style={styles.word}>
            {type ? <CustomIcon name={`${type}-round`} size={18} color={tabColor} /> : <View style={styles.noIcon} />}
            <CustomText bold size="medium" color={tabColor} style={!type && styles.noWord}>
              {type ?? ' '}
            </CustomText>
          </View>
          {coins && (
            <View style={styles.coins}>
              <ZelCoinsIconSolid size={25} />
            </View>
          )}
          {isPinned && <MaterialCommunityIcons name="pin" size={16} color={color.red} style={styles.pin} />}
        </View>
        <View style={styles.backing}>
          <View style={styles.filler} />
        </View>
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const radius = constant.CARD_BORDER_RADIUS;

const styles = StyleSheet.create({
  frame: { marginVertical: radius },
  row: { flexDirection: 'row' },
  tab: {
    width: 170,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 5,
    paddingLeft: 5,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: color.white,
  },
  word: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  noIcon: { width: 18, height: 18, borderRadius: 9, backgroundColor: color.slateLight },
  noWord: { width: 60, borderRadius: 7, backgroundColor: color.slateLight },
  coins: { position: 'absolute', right: 7, top: 0.5 },
  pin: { marginRight: 8 },
  backing: { flex: 1, backgroundColor: color.white },
  filler: { flex: 1, backgroundColor: color.slateLight, borderBottomLeftRadius: 4 },
  body: {
    backgroundColor: color.white,
    paddingHorizontal: constant.CARD_PADDING,
    paddingBottom: constant.CARD_PADDING,
    paddingTop: 7,
    borderTopRightRadius: radius,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
});
