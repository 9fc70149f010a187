import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { HandleButton } from '#/components/buttons/HandleButton';
import { Card } from '#/components/cards/Card';
import { MetadataList } from '#/components/chips/MetadataList';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';
import { EventFact } from './EventFact';
import { EventInterest } from './EventInterest';
import { EventMenu } from './EventMenu';
import { EventTicketRow } from './EventTicketRow';
import { EventTimes } from './EventTimes';

interface Props {
  zelEventId: number;
  openUrl: (url: string) => void;
}

const PROMOTERS_SHOWN = 5;

/** When and where the event is, how its tickets sell, what it is about and who looks after it. */
export function EventProfileCard({ zelEventId, openUrl }: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const menu = useRef<SlideUpHandle>(null);
  const event = useEvent(zelEventId);
  const { name, eventPlaceDescription: place, description, hobbies, zelEventPromoters = [] } = event;

  return (
    <Card contentStyle={styles.column}>
      <EventMenu slideUpRef={menu} zelEventId={zelEventId} />
      <View style={styles.clearOfMenu}>
        <EventTimes zelEventId={zelEventId} />
      </View>
      {Boolean(place) && (
        <EventFact icon="place">
          <CustomText autoLink openUrl={openUrl}>
            {place}
          </CustomText>
        </EventFact>
      )}
      {event.zelEventType !== 'ELECTION' && <EventTicketRow zelEventId={zelEventId} />}
      {Boolean(description) && (
        <View>
          <CustomText accessibilityRole="header" bold>
            {t('zelEvent.aboutEvent')}
          </CustomText>
          <ReadMoreText numberOfLines={4} autoLink openUrl={openUrl}>
            {description}
          </ReadMoreText>
        </View>
      )}
      {hobbies && hobbies.length > 0 && (
        <MetadataList data={hobbies.map(({ id }) => ({ id, label: t.dynamic(`general.tagList.${id}`) }))} />
      )}
      <View style={styles.promoters}>
        <CustomText accessibilityRole="header" bold>
          zelPromoters
        </CustomText>
        <Pressable
          accessibilityRole="link"
          accessibilityLabel="zelPromoters"
          onPress={() => push('ZelPromoters', { name, zelEventId })}
          style={styles.start}
        >
          <AvatarList
            data={zelEventPromoters.slice(0, PROMOTERS_SHOWN).map(({ student }) => student ?? {})}
            total={zelEventPromoters.length}
            maxNumber={PROMOTERS_SHOWN}
            avatarSize={35}
            borderWidth={3}
            navigateOnPress={false}
          />
        </Pressable>
      </View>
      <EventInterest zelEventId={zelEventId} />
      <HandleButton onPress={() => menu.current?.show()} style={styles.menu} />
    </Card>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  clearOfMenu: { marginRight: 35 },
  promoters: { gap: 5 },
  start: { alignSelf: 'flex-start' },
  menu: { position: 'absolute', top: 5, right: 5 },
});
