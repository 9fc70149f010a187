import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color, shadow } from '#/components/theme';
import type { ProductDetailDTO } from '#/features/shop/types';
import { pickText, useTranslation } from '#/i18n';

interface Props {
  detail: ProductDetailDTO;
  place: number;
  scrollX: SharedValue<number>;
  cardWidth: number;
}

/** How far the card in the middle rises over the others. */
const RISE = 40;

/** One page of a deal's gallery. */
export function DealDetailCard({ detail, place, scrollX, cardWidth }: Props) {
  const { language } = useTranslation();
  const { image, title, description, metadatas = [] } = detail;
  const steps = [place - 1, place, place + 1].map((page) => page * cardWidth);
  const raised = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrollX.get(), steps, [0, -RISE, 0]) }],
  }));
  const told = useAnimatedStyle(() => ({ opacity: interpolate(scrollX.get(), steps, [0, 1, 0]) }));

  return (
    <Animated.View style={[styles.card, raised]}>
      <CustomImage
        pictureUrl={image?.default}
        resizeMode="cover"
        style={{ width: cardWidth - 70, height: cardWidth - 70, borderRadius: 12 }}
      />
      <CustomText bold textAlign="center">
        {title}
      </CustomText>
      <MetadataList
        align="center"
        data={metadatas.map(({ id, metadataName, metadataNameEn }) => ({
          id,
          label: pickText(language, metadataName, metadataNameEn),
        }))}
      />
      <Animated.View style={told}>
        <View style={{ width: cardWidth - 70 }}>
          <ReadMoreText numberOfLines={2} textAlign="center" showMoreTextAlign="center" showMoreBold={false}>
            {description}
          </ReadMoreText>
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 7,
    marginTop: RISE,
    marginHorizontal: 25,
    padding: 10,
    borderRadius: 18,
    backgroundColor: color.white,
    ...shadow.small,
  },
});
