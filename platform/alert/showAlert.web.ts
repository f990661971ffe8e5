import { onBackPress } from '../backButton/onBackPress';
import { acceptPress } from '../presses/touches';
import type { AlertButton } from './AlertButton';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.textContent = text;
  return node;
}

let alertCount = 0;

/** In browsers, React Native's `Alert` does nothing. */
export function showAlert(title: string, message: string | undefined, buttons: AlertButton[]): void {
  const dialog = element(
    'dialog',
    'width:270px;padding:24px;border:0;border-radius:20px;font:15px/1.4 system-ui;box-shadow:0 0 0 100vmax #0006',
  );
  // Without this listener, the back button could change the screen behind the alert.
  const freeBackButton = onBackPress(() => true);
  const row = element('div', 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:4px;margin:16px -8px -8px');
  for (const { text, style, onPress } of buttons) {
    const colour = style === 'destructive' ? '#b3261e' : '#0b57d0';
    const button = element(
      'button',
      `padding:12px;border:0;background:none;font:600 15px system-ui;color:${colour}`,
      text,
    );
    button.onclick = (event) => {
      if (!acceptPress(button, event)) return;
      freeBackButton();
      // Close the dialog first, so that the browser returns the focus to the control that opened it.
      dialog.close();
      dialog.remove();
      onPress?.();
    };
    row.append(button);
  }
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.setAttribute('closedby', 'none');
  const question = element('p', 'margin:0;overflow-wrap:anywhere', message);
  // Without `aria-describedby`, a screen reader jumps to the first button and doesn't read the question.
  alertCount += 1;
  question.id = `alert-${alertCount}`;
  dialog.setAttribute('aria-describedby', question.id);
  dialog.append(element('h2', 'margin:0 0 8px;font-size:19px', title), question, row);
  document.body.append(dialog);
  dialog.showModal();
}
