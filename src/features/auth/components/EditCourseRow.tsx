import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  title?: string;
  code?: string;
  isInteresting: boolean;
  isHidden: boolean;
  onInteresting: () => void;
  onHide: () => void;
  backgroundColor: string;
  buttonColor: string;
}

export function EditCourseRow(props: Props) {
  const { title, code, isInteresting, isHidden, onInteresting, onHide, backgroundColor, buttonColor } = props;
  const { t } = useTranslation();
  const faded = isHidden && styles.faded;
  const likeInk = isInteresting ? color.white : color.grayDark;
  const hideInk = isHidden ? color.white : color.grayDark;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <CustomText numberOfLines={1} style={faded}>
        {title}
      </CustomText>
      <View style={styles.line}>
        <CustomText color={color.slate} numberOfLines={1} style={[styles.code, faded]}>
          {code}
        </CustomText>
        <BasicButton
          size="smallMedium"
          text={t(isInteresting ? 'general.actions.likes' : 'general.actions.like')}
          icon={<MaterialIcons name="thumb-up" size={16} color={likeInk} />}
          textColor={likeInk}
          buttonColor={isInteresting ? color.azureBlue : buttonColor}
          onPress={onInteresting}
        />
        <BasicButton
          size="smallMedium"
          text={t(isHidden ? 'general.actions.hidden' : 'general.actions.hide')}
          icon={<Ionicons name={isHidden ? 'eye-off' : 'eye'} size={18} color={hideInk} />}
          textColor={hideInk}
          buttonColor={isHidden ? color.grayDark : buttonColor}
          onPress={onHide}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, padding: 10, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  code: { flex: 1 },
  faded: { opacity: 0.5 },
});
