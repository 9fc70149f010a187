import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { RouteName, RouteParams } from './routes';

export const navigationRef = createNavigationContainerRef<RouteParams>();

interface RouteRecord {
  name: string;
  key?: string;
  params?: object;
  state?: { routes: RouteRecord[]; index?: number };
}

type Parameters<Name extends RouteName> = RouteParams[Name] extends undefined ? object | undefined : RouteParams[Name];

/** Returns to the screen when the stack holds it, and opens it otherwise. Does nothing before the first screen. */
export function navigate<Name extends RouteName>(name: Name, params?: Parameters<Name>) {
  if (navigationRef.isReady()) (navigationRef.navigate as (name: string, params?: object) => void)(name, params);
}

/** Opens a new screen on top, also when the stack holds one of that name. */
export function push<Name extends RouteName>(name: Name, params?: Parameters<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** The screen that the person sees. */
export function getCurrentRoute(): RouteRecord | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
}

/** Whether the stack in front (of the main stack's own) holds a screen of that name. */
export function checkIfRouteExistsInStack(name: string): boolean {
  if (!navigationRef.isReady()) return false;
  const root = navigationRef.getRootState();
  const front = root?.routes[root.index] as RouteRecord | undefined;
  return front?.state?.routes.some((route) => route.name === name) ?? false;
}
