/** What the customer can see and use now. The elements stay in the page. */
export type View = {
  /**
   * The page's own clock. `look` copies it to the sandbox, to keep the two in step.
   */
  now: number;
  /**
   * The name in the latest logged `logScreenView` call, or an empty text before the first one.
   */
  screen: string;
  /** What each of `controls` is. */
  names: string[];
  /** What each of `fields` asks for, without those that are filled in. */
  labels: string[];
  isLoading: boolean;
  toast: string;
  /**
   * In the same order as `names`, so an index found there leads to the element here. `fields` and
   * `labels` match in the same way.
   */
  controls: HTMLElement[];
  fields: HTMLInputElement[];
};

/** Runs in the page. */
export function lookAtScreen(): View {
  const CONTROLS = `button, a[href], [role=button], [role=link], [role=tab], [role=radio], [role=checkbox],
    [role=switch], [role=combobox]`;

  const shown = <Found extends HTMLElement>(selector: string) =>
    [...document.querySelectorAll<Found>(selector)].filter(
      (element) => !element.closest('[inert], [aria-hidden=true]') && element.checkVisibility(),
    );

  const middleOf = (element: HTMLElement) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: left + width / 2, y: top + height / 2 };
  };
  const isInSight = (element: HTMLElement) => {
    const { x, y } = middleOf(element);
    // The element counts even if something lies on top of it. Outside the window the list is
    // empty, so the answer is false.
    return document.elementsFromPoint(x, y).includes(element);
  };
  /** What lies outside the window can be scrolled into it. */
  function isInReach(element: HTMLElement) {
    const { x, y } = middleOf(element);
    const hit = document.elementFromPoint(x, y);
    // Inside the window, a control that something else covers is left out. Outside it there is no
    // hit, and the width rules out elements of one pixel, which only screen readers use.
    return hit ? element.contains(hit) : element.offsetWidth > 1;
  }

  const nameOf = (element: HTMLElement) => {
    const text = element.ariaLabel || element.textContent || element.dataset.testid || '';
    // A plain button becomes `button "Add to Bag"`. Without a `role` attribute, the tag's name
    // stands in.
    return `${element.role ?? element.localName} "${text.replace(/\s+/g, ' ').trim().slice(0, 60)}"`;
  };

  const controls = shown(CONTROLS).filter(
    (element) => !element.matches(':disabled, [aria-disabled=true]') && isInReach(element),
  );
  const fields = shown<HTMLInputElement>('input:not([type=checkbox], [type=radio]), textarea').filter(
    (field) => !field.value && !field.disabled && isInReach(field),
  );
  const toasts = shown('[data-testid=toast]');
  const view = globalThis.serviceCalls?.findLast(({ operation }) => operation === 'logScreenView')?.args[0];

  return {
    now: Date.now(),
    screen: (view as { screen_name?: string } | undefined)?.screen_name ?? '',
    names: controls.map(nameOf),
    labels: fields.map((field) =>
      [field.autocomplete, field.ariaLabel, field.placeholder, field.dataset.testid].join(' '),
    ),
    isLoading: shown('[role=progressbar][aria-busy=true], [data-testid^=LoadingOverlay]').some(isInSight),
    toast: toasts.map(({ textContent }) => textContent).join(),
    controls,
    fields,
  };
}
