export { Avatar } from './Avatar';
export { AvatarList } from './AvatarList';
export { AvatarWithBorder } from './AvatarWithBorder';
