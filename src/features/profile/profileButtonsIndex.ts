export { AddExperienceButton } from './components/AddExperienceButton';
export { CreateCollectionButton } from './components/CreateCollectionButton';
export { UpdateCoursesButton } from './components/UpdateCoursesButton';
export { ZelCloudNames } from './components/ZelCloudNames';
