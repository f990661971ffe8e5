import { type ReactNode, useRef } from 'react';
import { t } from '../../locales/t';

/** Offers the keyboard a way past a long page, to the buttons and tabs below it. The button shows only when focused. */
export function Skippable({ isOffered, children }: { isOffered: boolean; children: ReactNode }) {
  const end = useRef<HTMLDivElement>(null);

  return (
    <>
      {isOffered ? (
        <button type="button" className="skip" onClick={() => end.current?.focus({ preventScroll: true })}>
          {t('common.skipToBottom')}
        </button>
      ) : null}
      {children}
      <div ref={end} className="skip-end" tabIndex={-1} />
    </>
  );
}
