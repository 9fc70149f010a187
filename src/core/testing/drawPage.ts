import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

/** For tests that need what a browser has and a test renderer lacks: sheets over the page, and fields to type in. */
export async function drawPage(content: ReactNode) {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  document.body.innerHTML = '<div></div>';
  await act(async () => createRoot(find('div')).render(content));
}

export function find<Found extends HTMLElement>(selector: string): Found {
  const found = document.querySelector<Found>(selector);
  if (!found) throw new Error(`Nothing on the page fits ${selector}`);
  return found;
}
