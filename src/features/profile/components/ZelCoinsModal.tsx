/*
 * Draws a modal page with a title, a white card of drawings and tags, a closing text and a button.
 * It holds no state: the caller owns `visible`, and both the modal's own closing and the button
 * end in `closeModal`.
 */
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TagList } from '#/components/chips/TagList';
import { CentredPage } from '#/components/containers/CentredPage';
import { CustomModal } from '#/components/containers/CustomModal';
import { ZelCoinsMultiple } from '#/components/icons/ZelCoinsMultiple';
import { ZelCoinsPeople } from '#/components/icons/ZelCoinsPeople';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';

/**
 * The order in which the tags are drawn. Each number is the tag's id and also the end of its
 * translation key, so 3 reads `userProfile.zelCoinsModal.tagList.3`, and a new number needs a text
 * under its key.
 */
const WAYS = [1, 3, 0, 2, 4] as const;

/** What zelCoins are and how one earns them. */
export function ZelCoinsModal({ visible, closeModal }: { visible: boolean; closeModal: () => void }) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={visible} zeltoraBackground onClose={closeModal}>
      <CentredPage
        style={styles.page}
        button={
          <BasicButton
            size="gigantic"
            buttonColor={color.white}
            textColor={color.grayDark}
            text={t('general.actions.soundsGood')}
            onPress={closeModal}
          />
        }
      >
        <CustomText bold size="mega" color={color.white} textAlign="center">
          {t('userProfile.zelCoinsModal.title')}
        </CustomText>
        <View style={styles.card}>
          <CustomText bold size="large" textAlign="center">
            {t('userProfile.zelCoinsModal.subtitle')}
          </CustomText>
          <View style={styles.drawings}>
            <ZelCoinsMultiple size={(WINDOW_WIDTH - 70) / 6} />
            <ZelCoinsPeople size={(WINDOW_WIDTH - 70) / 2.5} />
            <ZelCoinsMultiple size={(WINDOW_WIDTH - 70) / 6} />
          </View>
          <TagList
            data={WAYS.map((id) => ({ id, active: true, name: t(`userProfile.zelCoinsModal.tagList.${id}`) }))}
          />
        </View>
        <CustomText bold color={color.white} textAlign="center">
          {t('userProfile.zelCoinsModal.body')}
        </CustomText>
      </CentredPage>
    </CustomModal>
  );
}

/**
 * The card is the window less 40 and pads 15 on each side, which leaves the window less 70: the
 * width that the drawings' sizes are divided from. For a window of 390 that is 320, giving sizes
 * of about 53, 128 and 53 and some 85 to spread between them. A change to the card's width or
 * padding has to be carried over to that 70.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'space-evenly' },
  card: { width: WINDOW_WIDTH - 40, padding: 15, gap: 15, borderRadius: 12, backgroundColor: color.white },
  drawings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
