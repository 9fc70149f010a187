import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BoardLabel } from './BoardLabel';

const QUARTERS = ['passion', 'inspiration', 'vision', 'interest'] as const;

/** The last page of the own boards: the way to another one. */
export function CreateBoardPage({ size, onPress }: { size: number; onPress: () => void }) {
  const { t } = useTranslation();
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
          <CustomText bold color={color.white}>
            {t(`userProfile.zelBoard.createBoardCard.${name}`)}
          </CustomText>
        </View>
      ))}
      <BoardLabel width={0.7 * size}>
        <CustomText bold textAlign="center">
          {t('userProfile.zelBoard.createBoardCard.createBoard')}
        </CustomText>
      </BoardLabel>
      <BasicButton
        style={styles.button}
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('general.actions.createBoard')}
        icon={<MaterialIcons name="add" size={22} color={color.white} />}
        onPress={onPress}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  board: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', borderRadius: 12, overflow: 'hidden' },
  quarter: { width: '50%', height: '50%', alignItems: 'center', justifyContent: 'center', borderColor: color.white },
  button: { position: 'absolute', bottom: 12, alignSelf: 'center', left: 0, right: 0, alignItems: 'center' },
});
