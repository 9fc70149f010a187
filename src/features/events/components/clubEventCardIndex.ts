export { ElectionCandidatesCard } from './ElectionCandidatesCard';
export { ElectionPostsCard } from './ElectionPostsCard';
export { ProductGroupsCard } from './ProductGroupsCard';
export { ProductsCard } from './ProductsCard';
