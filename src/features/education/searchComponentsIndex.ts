export { SearchField as SearchAllInput } from '#/components/inputs/SearchField';
export { SearchCategoryButtons } from './components/SearchCategoryButtons';
export { SearchEmptyList } from './components/SearchEmptyList';
export { SearchResultList } from './components/SearchResultList';
