import { ownText } from '../ownTexts';
import { showAlert } from '../window/alert';
import type { ShareText, ShareView } from './share.types';

function showNotice(text: string) {
  const notice = document.createElement('div');
  notice.setAttribute('role', 'status');
  notice.style.cssText = `position: fixed; left: 50%; bottom: 96px; transform: translateX(-50%); z-index: 100000;
    padding: 10px 18px; border-radius: 20px; background: rgba(0, 0, 0, 0.8); color: #fff; font: 15px sans-serif;`;
  document.body.append(notice);
  notice.textContent = text;
  setTimeout(() => notice.remove(), 2500);
}

async function shareWith(data: ShareData) {
  try {
    await navigator.share(data);
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) {
      throw error;
    }
  }
}

export const shareText: ShareText = async ({ message, url }) => {
  const text = url ? `${message} ${url}` : message;
  if (typeof navigator.share === 'function') {
    return shareWith({ text });
  }
  try {
    await navigator.clipboard.writeText(text);
    showNotice(ownText('copied'));
  } catch {
    showAlert('', text);
  }
};

export const shareView: ShareView = async (view, title = 'Zeltora') => {
  // It draws pages by itself and is large, so it comes only when needed.
  const { captureRef } = await import('react-native-view-shot');
  const picture = await captureRef(view, { result: 'data-uri' });
  const file = new File([await (await fetch(picture)).blob()], `${title}.png`, { type: 'image/png' });
  if (navigator.canShare?.({ files: [file] })) {
    return shareWith({ files: [file], title });
  }
  const link = document.createElement('a');
  link.href = picture;
  link.download = file.name;
  link.click();
};
