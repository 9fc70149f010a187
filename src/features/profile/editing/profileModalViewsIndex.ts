export { CustomModal } from '#/components/containers/CustomModal';
export { AddImageView } from './components/AddImageView';
export { CreateCollectionView } from './components/CreateCollectionView';
export { EditCollectionInfo } from './components/EditCollectionInfo';
export { EditExperienceInfo } from './components/EditExperienceInfo';
export { SelectEmployerSlideUp } from './components/SelectEmployerSlideUp';
