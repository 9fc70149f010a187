export { CustomModal } from '#/components/containers/CustomModal';
export { UpdateCoursesModal } from '#/features/auth/spare/UpdateCoursesModal';
export { CreateZelNowModal } from '#/features/feed/components/CreateZelNowModal';
export { AddExperienceModal } from './components/AddExperienceModal';
export { AddImageModal } from './components/AddImageModal';
export { CreateCollectionModal } from './components/CreateCollectionModal';
export { EditCollectionModal } from './components/EditCollectionModal';
export { EditExperienceModal } from './components/EditExperienceModal';
