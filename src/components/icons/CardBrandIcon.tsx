import type { ReactNode } from 'react';
import Svg, { Circle, Rect, Text } from 'react-native-svg';
import { textFont } from '#/components/text/textFont';

const name = (text: string, fill: string, fontSize: number) => (
  <Text
    x={30}
    y={18 + fontSize * 0.36}
    textAnchor="middle"
    fill={fill}
    fontFamily={textFont}
    fontSize={fontSize}
    fontWeight="bold"
  >
    {text}
  </Text>
);

const brands: Record<string, { ground: string; mark: ReactNode }> = {
  VISA: { ground: '#fff', mark: name('VISA', '#1A2C80', 20) },
  AMEX: { ground: '#1F72CD', mark: name('AMEX', '#fff', 17) },
  MASTERCARD: {
    ground: '#fff',
    mark: (
      <>
        <Circle cx={23.5} cy={18} r={11} fill="#E8322B" />
        <Circle cx={36.5} cy={18} r={11} fill="#F6A21C" opacity={0.85} />
      </>
    ),
  },
};

/** The brand of a payment card, 5 wide to 3 high; nothing for a brand that has no picture. */
export function CardBrandIcon({ type = '', size = 60 }: { type?: string; size?: number }) {
  if (!Object.hasOwn(brands, type)) return null;
  const { ground, mark } = brands[type];
  return (
    <Svg width={size} height={size * 0.6} viewBox="0 0 60 36" accessibilityLabel={type}>
      <Rect width={60} height={36} rx={5} fill={ground} />
      {mark}
    </Svg>
  );
}
