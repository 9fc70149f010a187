import { type HTMLElement, type Node, NodeType, parse } from 'node-html-parser';

/** A piece of text that looks the same from end to end. */
export interface HtmlRun {
  text: string;
  bold?: boolean;
  fontStyle?: 'italic';
  /** Where a link leads. */
  href?: string;
}

const BOLD = { bold: true };
const ITALIC = { fontStyle: 'italic' } as const;
const LOOKS: Record<string, Omit<HtmlRun, 'text'>> = { B: BOLD, STRONG: BOLD, I: ITALIC, EM: ITALIC };

/** Each ends its line. */
const BLOCK = /^(P|DIV|LI|H\d)$/;

function runsOf(node: Node, look: Omit<HtmlRun, 'text'>): HtmlRun[] {
  if (node.nodeType === NodeType.TEXT_NODE) {
    // What stands between two blocks is there for the writer's eyes.
    return /^\s*\n\s*$/.test(node.text) ? [] : [{ ...look, text: node.text.replace(/\s+/g, ' ') }];
  }
  if (node.nodeType !== NodeType.ELEMENT_NODE) return [];
  const { tagName, childNodes, attributes } = node as HTMLElement;
  if (tagName === 'BR') return [{ text: '\n' }];
  const own = { ...look, ...(/^H\d$/.test(tagName) ? BOLD : LOOKS[tagName]), href: attributes?.href ?? look.href };
  const runs = childNodes.flatMap((child) => runsOf(child, own));
  if (tagName === 'LI') runs.unshift({ text: '• ' });
  return BLOCK.test(tagName) ? [...runs, { text: '\n' }] : runs;
}

/** Formatted text as organisations write it: paragraphs, lists, emphasis and links. All else is left out. */
export function htmlRuns(html: string): HtmlRun[] {
  const runs = runsOf(parse(html, { blockTextElements: { script: false, style: false } }), {});
  while (runs.at(-1)?.text === '\n') runs.pop();
  return runs;
}
