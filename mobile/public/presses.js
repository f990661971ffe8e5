// On phones a press belongs to the control that it began on. A browser looks for the control again when the finger
// lifts: had the page slid on by then, or a form shown an error, the press would be lost, or go to what lies there now.

/** A finger that strays farther than this has changed its mind. */
const STEADY_PX = 10;
let start;

addEventListener('pointerdown', (event) => (start = event), true);
addEventListener(
  'click',
  (event) => {
    // Keys and scripts click without a finger.
    if (!start || event.pointerId !== start.pointerId) return;
    const { target, clientX, clientY } = start;
    start = undefined;

    const control = target.closest('a, button, input, textarea, [tabindex]');
    const isSteady = Math.hypot(event.clientX - clientX, event.clientY - clientY) < STEADY_PX;
    if (!control || control.contains(event.target) || !isSteady) return;

    event.preventDefault();
    event.stopImmediatePropagation();
    // Another screen or an alert may have covered the control meanwhile.
    const isUnderAlert = document.querySelector('dialog:modal') && !control.closest('dialog');
    if (isUnderAlert || control.closest('[inert]')) return;
    // After a tap the browser has put the cursor into what lies there now.
    control.focus({ preventScroll: true });
    control.click();
  },
  true,
);

let pressed;
addEventListener(
  'click',
  (event) => {
    // The second click of a double click belongs to what the first one pressed, not to the page that shows by then.
    const isGone = pressed && (!pressed.checkVisibility() || pressed.closest('[inert]'));
    if (event.detail > 1 && isGone) {
      pressed = undefined;
      event.preventDefault();
      event.stopImmediatePropagation();
      return;
    }
    pressed = event.target.closest('a, button, [tabindex]');

    // A press also puts a text cursor on the page. Nobody sees it, but the browser looks for its place in every frame.
    const isTyping = document.activeElement.matches('input, textarea');
    if (pressed && !isTyping && getSelection().type === 'Caret') getSelection().removeAllRanges();
  },
  true,
);
