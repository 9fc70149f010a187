import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './Drawing';

/** The mark fills only the upper left 24 hundredths of the box: at size 73 it is as large as a line's icon. */
export function GoogleLogo({ size = 30, ...rest }: Omit<DrawingProps, 'color'>) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100" {...rest}>
      <Path fill="#4285F4" d="M12 9.8H23.29A11.5 11.5 0 0 1 19.7 20.55L16.68 17.2A7 7 0 0 0 18.61 14.3H12z" />
      <Path fill="#34A853" d="M19.7 20.55A11.5 11.5 0 0 1 1.85 17.4L5.82 15.29A7 7 0 0 0 16.68 17.2z" />
      <Path fill="#FBBC05" d="M1.85 17.4A11.5 11.5 0 0 1 1.85 6.6L5.82 8.71A7 7 0 0 0 5.82 15.29z" />
      <Path fill="#EA4335" d="M1.85 6.6A11.5 11.5 0 0 1 20.27 4.01L17.04 7.14A7 7 0 0 0 5.82 8.71z" />
    </Svg>
  );
}
