import type { AlertButton, ShowAlert } from './alert.types';
import { onBackAbove } from './backKey.web';
import { holdSecondTap } from './secondTap';

interface WaitingAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

const FONT = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

const waiting: WaitingAlert[] = [];
let shown = false;

export const showAlert: ShowAlert = (title, message, buttons) => {
  waiting.push({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] });
  if (!shown) {
    showNext();
  }
};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, css: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = css;
  made.textContent = text;
  return made;
}

function showNext() {
  const alert = waiting.shift();
  shown = Boolean(alert);
  if (!alert) {
    return;
  }
  const { title, message, buttons } = alert;

  const dialog = element(
    'dialog',
    `position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0; padding: 24px;
     box-sizing: border-box; border: 0; background: rgba(0, 0, 0, 0.4); display: flex; align-items: center;
     justify-content: center; z-index: 100000; font-family: ${FONT};`,
  );
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-modal', 'true');
  dialog.setAttribute('aria-label', title || message || '');

  const card = element(
    'div',
    `width: 100%; max-width: 300px; max-height: 100%; overflow: auto; border-radius: 14px; background: #fff; color: #222;
     text-align: center; box-shadow: 0 8px 30px rgba(0, 0, 0, 0.25);`,
  );
  const texts = element('div', 'padding: 20px 18px; white-space: pre-wrap; overflow-wrap: anywhere;');
  if (title) {
    texts.append(element('div', 'font-size: 17px; font-weight: 600;', title));
  }
  if (message) {
    texts.append(element('div', 'font-size: 14px; line-height: 1.4; margin-top: 6px;', message));
  }

  const close = (button?: AlertButton) => {
    dialog.remove();
    holdSecondTap();
    stopListening();
    try {
      button?.onPress?.();
    } finally {
      showNext();
    }
  };

  const sideBySide = buttons.length === 2;
  const row = element('div', `display: flex; flex-direction: ${sideBySide ? 'row' : 'column'};`);
  for (const [position, button] of buttons.entries()) {
    const control = element(
      'button',
      `flex: 1; min-height: 46px; padding: 8px; border: 0; border-top: 1px solid #ddd; background: none; cursor: pointer;
       font: ${button.style === 'cancel' ? 600 : 400} 16px ${FONT};
       color: ${button.style === 'destructive' ? '#d93025' : '#0a66c2'};
       ${sideBySide && position === 0 ? 'border-right: 1px solid #ddd;' : ''}`,
      button.text,
    );
    control.type = 'button';
    control.onclick = () => close(button);
    row.append(control);
  }

  card.append(texts, row);
  dialog.append(card);
  const leave = () => {
    const way = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
    if (way) {
      close(way);
    }
    return true;
  };
  const stopListening = onBackAbove(leave);
  dialog.oncancel = (event) => {
    event.preventDefault();
    leave();
  };
  dialog.onkeydown = (event) => {
    // A sheet behind the alert listens on the document and would close as well.
    event.stopPropagation();
    if (event.key === 'Escape') {
      event.preventDefault();
      leave();
    }
  };
  document.body.append(dialog);
  dialog.showModal?.();
  holdSecondTap();
}
