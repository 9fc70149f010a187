import type { ComponentType, ReactElement } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import type { TextKey } from './index';

interface Props {
  textKey: TextKey;
  /** The element for each numbered tag of the text; what stands between the tags becomes its content. */
  tags: Record<number, ReactElement>;
}

// The library's own type works out every text of the app and gives up.
const Text = Trans as unknown as ComponentType<{
  t: unknown;
  i18n: unknown;
  i18nKey: string;
  components: Props['tags'];
}>;

/** A text with parts of their own looks, or that can be pressed. */
export function RichText({ textKey, tags }: Props) {
  const { t, i18n } = useTranslation();
  return <Text t={t} i18n={i18n} i18nKey={textKey} components={tags} />;
}
