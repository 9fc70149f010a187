/*
 * Builds the options with which a stack presents a screen, either as a plain object or as a
 * function of the navigation, the parameters and the translator. Titles and header callbacks stay
 * unresolved until optionsOf supplies that context, so one look can be declared once and still
 * follow the language and the route. Presentation pieces are merged last, so they win over header
 * options with the same key.
 */
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { AppNavigation } from '#/core/navigation/routes';
import type { TextKey } from '#/i18n';
import { defaultNavigationHeaderOptions, mainNavigationHeaderOptions } from './headers/navigationHeaderOptions';

export interface LookContext {
  navigation: AppNavigation;
  // biome-ignore lint/suspicious/noExplicitAny: headers read what their own screens were given
  params: Record<string, any>;
  t: (key: TextKey) => string;
}

type Title = string | ((context: LookContext) => string | undefined);

/** How a stack presents a screen: fixed, or by the parameters that it was opened with. */
export type ScreenLook = StackNavigationOptions | ((context: LookContext) => ScreenLook);

interface Detail {
  title?: Title;
  subtitle?: Title;
  backIsClose?: boolean;
  bottomBorder?: boolean;
  darkMode?: boolean;
  backgroundColor?: string;
  goBack?: (context: LookContext) => void;
  headerRight?: (context: LookContext) => ReactNode;
}

export const key =
  (name: TextKey): Title =>
  ({ t }) =>
    t(name);

/**
 * A parameter that wasn't given yields undefined: main turns that into an empty title, while
 * detail hands it on as it is.
 */
export const param =
  (name: string): Title =>
  ({ params }) =>
    params[name];

const textOf = (title: Title | undefined, context: LookContext) =>
  typeof title === 'function' ? title(context) : title;

export const noSwipe: StackNavigationOptions = { gestureEnabled: false };

export const slidesUp: StackNavigationOptions = {
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};

export const fades: StackNavigationOptions = {
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
};

/** The screen below stays in sight where this one draws nothing. */
export const transparentCard: StackNavigationOptions = {
  cardStyle: { backgroundColor: 'transparent', flex: 1 },
  detachPreviousScreen: false,
};

/**
 * Merges into a fresh object, which leaves shared pieces such as slidesUp unchanged.
 */
export const hidden = (...presentation: StackNavigationOptions[]): ScreenLook =>
  Object.assign({ headerShown: false }, ...presentation);

export const main =
  (title: Title, { withBack = false } = {}): ScreenLook =>
  (context) =>
    mainNavigationHeaderOptions({
      title: textOf(title, context) ?? '',
      navigation: context.navigation,
      goBack: withBack ? () => context.navigation.goBack() : undefined,
    });

export const detail =
  (
    { title, subtitle, goBack, headerRight, ...header }: Detail,
    ...presentation: StackNavigationOptions[]
  ): ScreenLook =>
  (context) =>
    Object.assign(
      defaultNavigationHeaderOptions({
        ...header,
        title: textOf(title, context),
        subtitle: textOf(subtitle, context),
        // A goBack from the look replaces the plain step back, so it has to do the navigating
        // itself.
        goBack: () => (goBack ? goBack(context) : context.navigation.goBack()),
        headerRight: headerRight && (() => headerRight(context)),
      }),
      ...presentation,
    );

/**
 * Unwraps a look until an object is left, passing the same context each time, since a function may
 * return another function. The chain has to end in an object, or this never returns.
 */
export function optionsOf(look: ScreenLook, context: LookContext): StackNavigationOptions {
  return typeof look === 'function' ? optionsOf(look(context), context) : look;
}
