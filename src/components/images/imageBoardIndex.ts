export { BasicImage as CustomImage } from './BasicImage';
export { ImageBoard } from './ImageBoard';
