import { Pressable } from 'react-native';
import { CustomText } from '#/components/text/CustomText';

interface Props {
  caption?: string;
  /** None shows it whole. */
  lines?: number;
  onPress: () => void;
  openUrl?: (url: string) => void;
}

/** The words of a post. Links in them open; the rest of them does what the card wants. */
export function PostText({ caption, lines, onPress, openUrl }: Props) {
  if (!caption) return null;
  return (
    // One element for iPhones' screen reader would swallow the links.
    <Pressable accessible={false} onPress={onPress} style={{ marginVertical: 7 }}>
      <CustomText autoLink phoneLink selectable numberOfLines={lines} openUrl={openUrl}>
        {caption}
      </CustomText>
    </Pressable>
  );
}
