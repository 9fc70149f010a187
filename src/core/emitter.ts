/** A banner over every screen, until it is closed. */
export interface DropdownAlert {
  action: 'show' | 'close';
  title?: string;
  message?: string;
}

/** The events with what they carry. A feature declares here those that carry its own records: "answerComment". */
export interface AppEvents {
  /** The tab in front was pressed again: its list goes to its top. */
  scrollToTop: undefined;
  /** The service knows the app's new language, and says in it whatever it says in words. */
  languageTold: undefined;
  /** Whether the chat has its connection. */
  socketConnected: boolean;
  dropdownAlert: DropdownAlert;
}

type Listener<Name extends keyof AppEvents> = (event: AppEvents[Name]) => void;

const listeners: { [Name in keyof AppEvents]?: Set<Listener<Name>> } = {};

/** Tells parts of the app that don't know one another that something happened. */
export const emitter = {
  on<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) {
    const all = (listeners[name] as Set<Listener<Name>> | undefined) ?? new Set();
    (listeners as Record<string, unknown>)[name] = all;
    all.add(listener);
    return () => {
      all.delete(listener);
    };
  },
  emit<Name extends keyof AppEvents>(
    name: Name,
    ...[event]: undefined extends AppEvents[Name] ? [] : [AppEvents[Name]]
  ) {
    for (const listener of (listeners[name] as Set<Listener<Name>> | undefined) ?? [])
      listener(event as AppEvents[Name]);
  },
};
