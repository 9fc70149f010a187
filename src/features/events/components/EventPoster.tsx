import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { wordSize } from '#/components/text/wordSize';
import { color, constant } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { isPublished } from '../eventRules';
import { organizersOf } from '../organizersOf';
import { useEvent } from '../useEvent';

interface Props {
  zelEventId: number;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** An event's picture with its name and who arranges it, as lists show it. It opens the event. */
export function EventPoster({ zelEventId, width, height, style }: Props) {
  const { push } = useAppNavigation();
  const event = useEvent(zelEventId);
  const { name, eventImage } = event;
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={name}
      onPress={() => push('SingleZelEvent', { name, zelEventId })}
      style={({ pressed }) => [
        styles.poster,
        !isPublished(event) && styles.dimmed,
        pressed && { opacity: constant.ACTIVE_OPACITY },
        style,
      ]}
    >
      <BackgroundImage emptyIconSize={0} pictureUrl={eventImage?.default} style={[styles.content, { width, height }]}>
        <CustomText
          bold
          fontSize={wordSize(name, { largest: 18, width: width - 20 })}
          numberOfLines={3}
          textAlign="center"
          color={color.white}
        >
          {name}
        </CustomText>
        <AvatarList
          data={organizersOf(event).map(({ pictureUrl }) => ({ pictureUrl }))}
          avatarSize={22}
          borderWidth={2}
          maxNumber={5}
          navigateOnPress={false}
        />
      </BackgroundImage>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  poster: { borderRadius: 12, overflow: 'hidden' },
  dimmed: { opacity: 0.4 },
  content: { gap: 5, paddingVertical: 10 },
});
