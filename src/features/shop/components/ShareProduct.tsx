/*
 * Searches for students by typed text and makes a chosen one the holder of a bought product. The
 * text goes through `useSearch` to the list, a row's button opens an alert, and only the alert's
 * second button sends the request. `onShared` goes along as that request's `onDone`. `chosenId` is
 * kept beside the sending flag because the flag is one for the whole list and cannot tell which
 * row was pressed.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { Separator } from '#/components/lists/Separator';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector, useSearch } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { ZelProductActions } from '../actions';
import type { ProductOfferDTO } from '../types';

interface Props {
  userProductId: number;
  /**
   * Without it the search is sent with offer id 0 and no restriction is shown.
   */
  productOffer?: ProductOfferDTO;
  isTicket: boolean;
  /** Where the order holds it. */
  orderId?: number;
  /**
   * Goes with `orderId` into the share request as it came; nothing here reads either.
   */
  orderItemId?: number;
  onShared: () => void;
}

/** The service finds only those who may have a product; this says what that depends on. */
function restrictionOf({ hasRequiredProductOffers, hasOnlyForMembershipOffers }: Partial<ProductOfferDTO> = {}) {
  // Both flags have to be tested together first: an offer with both would otherwise stop at the
  // next line and never mention membership. With neither flag, or no offer, the result is null and
  // no text is drawn.
  if (hasRequiredProductOffers && hasOnlyForMembershipOffers) {
    return 'zelProduct.shareProductRequiredOffersAndMembershipInfo';
  }
  if (hasRequiredProductOffers) return 'zelProduct.shareProductRequiredOffersInfo';
  return hasOnlyForMembershipOffers ? 'zelProduct.shareProductOnlyMembersInfo' : null;
}

/** Finds another student and makes that one the holder. */
export function ShareProduct({ userProductId, productOffer, isTicket, orderId, orderItemId, onShared }: Props) {
  const { t } = useTranslation();
  const ownId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const { text, setText, result, loading } = useSearch(ZelProductActions.onSearchReceiversRequest, (q) => ({
    q,
    productOfferId: productOffer?.productOfferId ?? 0,
  }));
  const [share, sharing] = useSend(ZelProductActions.onShareProductRequest);
  const [chosenId, setChosenId] = useState<number>();
  const restriction = restrictionOf(productOffer);

  // The name and picture travel with the id, so the request itself carries what is needed to show
  // the new holder. The chosen id is set before sending, so the spinner appears on the right row.
  const shareWith = ({ studentId, firstName, lastName, pictureUrl }: StudentSmallDTO) => {
    setChosenId(studentId);
    const holder = { userProductId, studentId, firstName, lastName, pictureUrl, orderId, orderItemId };
    share(holder, { onDone: onShared });
  };
  // Cancel has no handler and leaves everything as it was; the student is sent only from the other
  // button.
  const confirm = (student: StudentSmallDTO) => {
    const who = { user: student.fullName };
    showAlert(
      t(isTicket ? 'ticket.shareTicket.onPressShare.title' : 'zelProduct.onShareTitle'),
      t(isTicket ? 'ticket.shareTicket.onPressShare.body' : 'zelProduct.onShareBody', who),
      [
        { text: t('general.actions.cancel'), style: 'cancel' },
        { text: t('general.actions.share'), onPress: () => shareWith(student) },
      ],
    );
  };

  // While a search runs the list gives way to the spinner, so no row of an earlier result can be
  // pressed. Before there is a result the list shows just its heading. Taps are let through with
  // the keyboard open, or the first press on a send button would only close it. One's own row is
  // listed without a button, and during sending all the buttons are disabled, so one share is
  // under way at a time.
  return (
    <View style={styles.page}>
      {restriction && (
        <CustomText fontStyle="italic" color={color.grayLight}>
          {t(restriction)}
        </CustomText>
      )}
      <CustomTextInput
        multiline={false}
        value={text}
        onChange={setText}
        placeholder={t('ticket.shareTicket.searchStudentModal.inputPlaceholder')}
      />
      {loading ? (
        <ActivityIndicator size="large" />
      ) : (
        <FlatList
          data={result?.content}
          keyExtractor={({ studentId }) => String(studentId)}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={
            <CustomText bold size="large" style={styles.heading}>
              {`${t('ticket.shareTicket.searchStudentModal.title')}...`}
            </CustomText>
          }
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Avatar size={40} pictureUrl={item.pictureUrl} />
              <CustomText numberOfLines={1} style={styles.name}>
                {item.fullName}
              </CustomText>
              {item.studentId !== ownId && (
                <BasicButton
                  buttonColor={color.azureBlue}
                  textColor={color.white}
                  icon={<MaterialIcons name="send" size={18} color={color.white} />}
                  accessibilityLabel={`${t('general.actions.share')}: ${item.fullName}`}
                  loading={sharing && item.studentId === chosenId}
                  disabled={sharing}
                  onPress={() => confirm(item)}
                />
              )}
            </View>
          )}
        />
      )}
    </View>
  );
}

/**
 * The name takes the width that is left, which holds the send buttons at the right edge and makes
 * a long name give way.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, padding: 10 },
  heading: { marginBottom: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 7 },
  name: { flex: 1 },
});
