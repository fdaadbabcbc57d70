import type { AlertButton } from 'react-native';
import { withDismissEvent } from './alertButtons';

export type { AlertButton };

const LOOK = `
  dialog.alert { width: 270px; padding: 0; border: 0; border-radius: 14px; overflow: hidden;
    font: 15px/1.35 system-ui, sans-serif; color: #2e2e2e; text-align: center; }
  dialog.alert::backdrop { background: rgba(0, 0, 0, 0.5); }
  dialog.alert h2 { margin: 20px 16px 4px; font-size: 17px; }
  dialog.alert p { margin: 0 16px 20px; white-space: pre-line; }
  dialog.alert button { width: 100%; min-height: 44px; padding: 8px; border: 0; border-top: 1px solid #c4c6c6;
    background: none; font: inherit; color: #317ed9; cursor: pointer; }
  dialog.alert button:focus-visible { outline: 2px solid #004291; outline-offset: -4px; border-radius: 14px; }
  dialog.alert button.cancel { font-weight: 600; }
  dialog.alert button.destructive { color: #d32e2e; }
`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, textContent = '') =>
  Object.assign(document.createElement(tag), { textContent });

/** Opens above all screens, modals and earlier alerts. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) => {
  const dialog = element('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', [title, message].filter(Boolean).join('. '));

  const choices = withDismissEvent(buttons).map(({ text, style = 'default', onPress }) => {
    const button = element('button', text);
    button.className = style;
    button.onclick = () => {
      dialog.close();
      dialog.remove();
      onPress?.();
    };
    return button;
  });

  dialog.append(element('style', LOOK), element('h2', title), element('p', message), ...choices);
  document.body.append(dialog);
  dialog.showModal();
};
