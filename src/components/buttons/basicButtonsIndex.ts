export { LikeButton } from '#/features/feed/components/LikeButton';
export { BuddyButton } from '#/features/profile/components/BuddyButton';
export { BasicButton as CustomButton } from './BasicButton';
export { CancelSubmitBar } from './CancelSubmitBar';
export { CommentButton } from './CommentButton';
export { EditButton } from './EditButton';
export { HandleButton } from './HandleButton';
export { SeeMoreButton } from './SeeMoreButton';
export { ZeltoraButton } from './ZeltoraButton';
