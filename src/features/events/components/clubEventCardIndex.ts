export { ProductGroupsCard } from '#/features/shop/components/ProductGroupsCard';
export { ProductsCard } from '#/features/shop/spare/ProductsCard';
export { ElectionCandidatesCard } from '../elections/components/ElectionCandidatesCard';
export { ElectionPostsCard } from '../elections/components/ElectionPostsCard';
