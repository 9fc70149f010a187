import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { Card } from '#/components/cards/Card';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getEventDateFromDTString, getTimeFromDateTime } from '#/core/dateTimeUtils';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { EventOrganizers } from '#/features/events/components/EventOrganizers';
import type { ZelEventDTO } from '#/features/events/types';
import { useTranslation } from '#/i18n';
import { QrCode } from '#/platform/codes/QrCode';
import type { AnswerDTO, ProductOfferDTO, UserProductDTO } from '../../types';
import { useHolder } from '../useHolder';
import { RoundCardButton } from './RoundCardButton';
import { TicketAnswersSlideUp } from './TicketAnswersSlideUp';

interface Props {
  userProduct: UserProductDTO;
  productOffer?: ProductOfferDTO;
  event?: Partial<ZelEventDTO>;
  allowNavigation: boolean;
  canShare: boolean;
  onShare: () => void;
  /** In place of drawing the ticket's identifier. */
  code?: ReactNode;
  /** What the buyer has answered, where it comes with the ticket. */
  answers?: AnswerDTO[];
  /** Without the code. */
  isSmall?: boolean;
}

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    <CustomText size="small" color={color.white}>
      {label}
    </CustomText>
    {children}
  </View>
);

const Value = ({ children }: { children?: string }) => (
  <CustomText bold numberOfLines={1} color={color.white}>
    {children}
  </CustomText>
);

/** A ticket as it is shown at the door: only its holder sees the code. */
export function TicketFace({
  userProduct,
  productOffer,
  event = {},
  allowNavigation,
  canShare,
  onShare,
  code,
  answers,
  isSmall = false,
}: Props) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<SlideUpHandle>(null);
  const { isHolder, isUsed, holderName } = useHolder(userProduct);
  const { userProductId, identifier, student, studentDynamicInfo } = userProduct;
  const { name, eventDate, zelEventId = event.id } = event;
  const studentDynamicInfoId = studentDynamicInfo?.studentDynamicInfoId;
  const hasRibbon = productOffer?.hasCustomStripe;
  const hasCode = isHolder && !isUsed && Boolean(code || identifier);

  return (
    <View style={styles.frame}>
      <Card zeltoraBackground style={styles.card} contentStyle={styles.content}>
        <Pressable
          accessibilityRole={allowNavigation && zelEventId ? 'button' : undefined}
          disabled={!allowNavigation || !zelEventId}
          onPress={() => navigation.push('SingleZelEvent', { name, zelEventId: zelEventId ?? 0 })}
          style={styles.event}
        >
          <CustomText
            bold
            size="large"
            numberOfLines={1}
            color={color.white}
            style={hasRibbon && styles.besideRibbonTop}
          >
            {name}
          </CustomText>
          <View style={hasRibbon && styles.besideRibbon}>
            <Labelled label={t('ticket.type')}>
              <Value>{productOffer?.label}</Value>
            </Labelled>
          </View>
          <View style={styles.row}>
            <Labelled label={t('ticket.date')}>
              <Value>{eventDate && getEventDateFromDTString(eventDate, true, language)}</Value>
            </Labelled>
            <Labelled label={t('ticket.time')}>
              <Value>{eventDate && getTimeFromDateTime(eventDate)}</Value>
            </Labelled>
          </View>
        </Pressable>
        <Labelled label={t('ticket.organizer')}>
          <EventOrganizers event={event} on="ticket" disabled={!allowNavigation} />
        </Labelled>
        <Labelled label={t('ticket.ticketOwner')}>
          <Pressable
            accessibilityRole={allowNavigation ? 'button' : undefined}
            disabled={!allowNavigation || !student}
            onPress={() => student && navigateToUser({ ...student, id: student.studentId, userType: 'STUDENT' })}
            style={styles.holder}
          >
            <AvatarWithBorder size={30} borderWidth={2} pictureUrl={student?.pictureUrl} />
            <View style={styles.name}>
              <Value>{holderName.replace('\n', ' ')}</Value>
            </View>
          </Pressable>
        </Labelled>
        <CustomText size="small" fontStyle="italic" color={color.white}>
          {`${t('ticket.ticketNumber')}: ${userProductId}`}
        </CustomText>
        {!isSmall && (
          <View style={styles.code}>
            {hasCode ? (
              <View accessible accessibilityRole="image" accessibilityLabel={t('ticket.code')}>
                {code ?? <QrCode value={identifier} size={120} />}
              </View>
            ) : (
              <CustomText bold size="huge" textAlign="center" color={color.red}>
                {isHolder ? t('ticket.ticketUsed') : t('zelProduct.isShared', { student: holderName })}
              </CustomText>
            )}
          </View>
        )}
        <View style={styles.logo}>
          <ZeltoraWordmark width={80} height={20} />
        </View>
      </Card>
      {canShare && isHolder && !isUsed && (
        <RoundCardButton icon="share" label={t('general.actions.share')} onPress={onShare} style={styles.right} />
      )}
      {Boolean(studentDynamicInfoId || answers?.length) && (
        <>
          <RoundCardButton
            icon="tune-variant"
            label={t('ticket.preferences')}
            onPress={() => sheet.current?.show()}
            style={styles.left}
          />
          <TicketAnswersSlideUp slideUpRef={sheet} answers={answers} studentDynamicInfoId={studentDynamicInfoId} />
        </>
      )}
      {hasRibbon && <CustomStripe stripeColor={productOffer.stripeColor} stripeText={productOffer.stripeText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts the ribbon off at the card's edge.
  frame: {
    width: WINDOW_WIDTH - 60,
    marginHorizontal: 5,
    marginVertical: constant.CARD_BORDER_RADIUS,
    borderRadius: constant.CARD_BORDER_RADIUS,
    overflow: 'hidden',
  },
  card: { marginVertical: 0 },
  content: { gap: 10, padding: 15 },
  event: { gap: 7 },
  besideRibbonTop: { marginRight: 90 },
  besideRibbon: { marginRight: 48 },
  row: { flexDirection: 'row', gap: 20 },
  labelled: { flexShrink: 1, gap: 2 },
  holder: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flex: 1 },
  code: {
    width: 160,
    height: 160,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: color.white,
  },
  logo: { alignItems: 'center' },
  right: { position: 'absolute', right: 10, bottom: 10 },
  left: { position: 'absolute', left: 10, bottom: 10 },
});
