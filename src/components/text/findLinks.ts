export type LinkKind = 'email' | 'phone' | 'web' | 'mention';

export interface Run {
  text: string;
  kind?: LinkKind;
}

const EMAIL = /[\p{L}\d._%+-]+@[\p{L}\d-]+(?:\.[\p{L}\d-]+)*\.\p{L}{2,}/gu;
const PHONE =
  /(?:^|(?<=\s))\(?(?:\+|0+)?\d{1,4}[-.\s]?\(?\d{1,3}\)?[-.\s]?\d{1,4}[-.\s]?\d{1,4}[-.\s]?\d{1,10}[-.\s]?\d{1,10}\b/g;
// A name without a dot, as of a service on one's own machine, is an address where it names a port.
const WEB =
  /https?:\/\/[-\w.]+:\d+[-\p{L}\d@:%_+.~#?&/=]*|(?:https?:\/\/|www\.)?[-\p{L}\d@:%._+~#=]{2,256}\.[a-z]{2,6}(?![\p{L}\d_])[-\p{L}\d@:%_+.~#?&/=]*/gu;
const MENTION = /(?:^|(?<=\s))\(?(?:\+|0+)?@\[.*?\]\((?:user|company):\d+\)/gs;

/** The service's own page of an event or a club, which has a screen in the app. */
export function ownPage(link: string, webHost: string): { screen: 'SingleZelEvent' | 'ZelClub'; id: string } | null {
  const domain = webHost.replace(/^https?:\/\//i, '').toLowerCase();
  const start = link.toLowerCase().indexOf(domain);
  if (!domain || start < 0) return null;
  const [, kind, id] = /^\/(zelevent|zelclub)\/(\d+)/i.exec(link.slice(start + domain.length)) ?? [];
  if (!id) return null;
  return { screen: kind.toLowerCase() === 'zelevent' ? 'SingleZelEvent' : 'ZelClub', id };
}

export function readMention(markup: string) {
  const [, name, kind, id] = /@\[(.*?)\]\((user|company):(\d+)\)/s.exec(markup) ?? [];
  return { name, kind, id: Number(id) };
}

function split(runs: Run[], kind: LinkKind, pattern: RegExp): Run[] {
  return runs.flatMap((run) => {
    if (run.kind) return [run];
    const parts: Run[] = [];
    let end = 0;
    for (const { 0: text, index } of run.text.matchAll(pattern)) {
      if (index > end) parts.push({ text: run.text.slice(end, index) });
      parts.push({ text, kind });
      end = index + text.length;
    }
    if (end < run.text.length) parts.push({ text: run.text.slice(end) });
    return parts;
  });
}

/** Cuts a text into plain runs and links; each kind is looked for only in what no earlier kind has claimed. */
export function findLinks(text: string, withPhones: boolean): Run[] {
  // A mention's name may hold anything, also what looks like an address.
  let runs = split([{ text }], 'mention', MENTION);
  runs = split(runs, 'email', EMAIL);
  if (withPhones) runs = split(runs, 'phone', PHONE);
  return split(runs, 'web', WEB);
}
