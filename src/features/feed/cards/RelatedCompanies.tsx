/*
 * Lists employers as tiles in a strip: a dimmed header picture behind, the logo and the name in
 * front. A touch anywhere on a tile opens that employer's page.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import type { FeedItemOf } from '../types';

/** Employers that may be of interest. */
export function RelatedCompanies({ item }: { item: FeedItemOf<'relatedCompanies'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Covers both a missing and an empty list; the header is left out along with the tiles.
  if (!item.objects?.length) return null;
  // `companyId` falls back to the entry's own `id`, but just when it is undefined; a null would be
  // passed on as it is. The `key` is the entry's `id` in both cases.
  return (
    <CardWithTab type="zelEmployers">
      <CardHeader text={t('relatedCompanies.subtitle')} />
      <CardStrip>
        {item.objects.map(({ id, companyId = id, companyName, pictureUrl, headerPictureUrl }) => (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={companyName}
            onPress={() => navigation.push('Company', { companyId, name: companyName })}
            style={styles.tile}
          >
            <BasicImage pictureUrl={headerPictureUrl} resizeMode="cover" style={styles.background} />
            <Avatar pictureUrl={pictureUrl} size={80} />
            <CustomText bold numberOfLines={2} textAlign="center" color={color.white}>
              {companyName}
            </CustomText>
          </Pressable>
        ))}
      </CardStrip>
    </CardWithTab>
  );
}

/**
 * The background is taken out of the layout, so `gap` and the centring concern just the logo and
 * the name. At 0.3 opacity over black, even a white spot in the picture comes out at about 77 of
 * 255, which keeps the white name readable. `overflow` cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: 180,
    height: 210,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: color.black,
  },
  background: { ...StyleSheet.absoluteFill, opacity: 0.3 },
});
