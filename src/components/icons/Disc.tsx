import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  size: number;
  color: string;
  children: ReactNode;
}

/** A filled circle with a glyph in its middle. */
export function Disc({ size, color, children }: Props) {
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: color,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {children}
    </View>
  );
}
