export { AnimatedDefaultNavigationHeader } from './AnimatedDefaultNavigationHeader';
export { DefaultNavigationHeader } from './DefaultNavigationHeader';
