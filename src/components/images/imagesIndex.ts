export { BackgroundImage } from './BackgroundImage';
export { CustomImage } from './CustomImage';
