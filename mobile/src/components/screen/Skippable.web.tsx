import { ignoreKeysBriefly } from '@corvane/platform';
import { isReachableAndEnabled } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { t } from '../../locales/t';

const CONTROL = 'a, button, input, [tabindex="0"]';

function isScrolled(control: Element) {
  for (let around = control.parentElement; around; around = around.parentElement) {
    if (['auto', 'scroll'].includes(getComputedStyle(around).overflowY)) return true;
  }
  return false;
}

function focusFirstBelow(skip: Element) {
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROL)].filter(
    (control) =>
      skip.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING && isReachableAndEnabled(control),
  );
  controls[controls.findLastIndex(isScrolled) + 1]?.focus();
  ignoreKeysBriefly();
}

/** Adds a button for keyboard users that moves the focus past the page's content. */
export function Skippable({ isOffered, children }: { isOffered: boolean; children: ReactNode }) {
  // The class `skip` hides the button until it is focused.
  return (
    <>
      {isOffered ? (
        <button type="button" className="skip" onClick={({ currentTarget }) => focusFirstBelow(currentTarget)}>
          {t('common.skipToBottom')}
        </button>
      ) : null}
      {children}
    </>
  );
}
