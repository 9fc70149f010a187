import Svg, { Path, Rect } from 'react-native-svg';

interface Props {
  country: 'SE' | 'GB';
  /** Height; the flag is a third wider than high. */
  size?: number;
}

export function FlagIcon({ country, size = 25 }: Props) {
  return (
    <Svg width={(size * 4) / 3} height={size} viewBox="0 0 32 24" style={{ borderRadius: 8, overflow: 'hidden' }}>
      {country === 'SE' ? (
        <>
          <Rect width={32} height={24} fill="#00629F" />
          <Path d="M12.5 0v24M0 12h32" stroke="#FFCB00" strokeWidth={5} />
        </>
      ) : (
        <>
          <Rect width={32} height={24} fill="#0B2265" />
          <Path d="M0 0l32 24M32 0L0 24" stroke="#fff" strokeWidth={5} />
          <Path d="M0 0l32 24M32 0L0 24" stroke="#C8102E" strokeWidth={1.8} />
          <Path d="M16 0v24M0 12h32" stroke="#fff" strokeWidth={8} />
          <Path d="M16 0v24M0 12h32" stroke="#C8102E" strokeWidth={4.5} />
        </>
      )}
    </Svg>
  );
}
