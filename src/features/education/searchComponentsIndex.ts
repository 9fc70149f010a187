export { SearchField as SearchAllInput } from '#/components/inputs/SearchField';
export { SearchCategoryButtons } from './search/SearchCategoryButtons';
export { SearchEmptyList } from './search/SearchEmptyList';
export { SearchResultList } from './search/SearchResultList';
