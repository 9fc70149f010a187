import { color } from '#/components/theme';
import { RichText, type TextKey } from '#/i18n';
import { BrandText } from './BrandText';

interface Props {
  textKey: TextKey;
  /** The answer is missing. */
  error?: boolean;
  fontSize?: number;
}

/** A question over its field, with a large question mark. */
export function QuestionTitle({ textKey, error = false, fontSize = 18 }: Props) {
  const ink = error ? color.red : color.white;
  return (
    <RichText
      textKey={textKey}
      tags={{
        0: <BrandText color={ink} fontSize={fontSize} textAlign="auto" />,
        1: <BrandText color={ink} fontSize={27} />,
      }}
    />
  );
}
