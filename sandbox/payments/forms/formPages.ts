/*
 * Builds the HTML of the card forms, of the page that embeds them and of the error page.
 * `formPage` combines the fields from `layoutOf`, the brand's colours and the app's CSS, and puts
 * the script of formPage.js inline. That script reads the session key, the height, the samples and
 * the way to post messages from `data-settings`. `PROXY_PAGE` passes on messages only from its own
 * iframe, while `foreignFrame` builds an iframe that posts from elsewhere.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { BRAND_LOOKS } from '../../brand';
import { escapeHtml } from '../../http/htmlPage';
import { type Field, isNobixForm, layoutOf } from './formFields';
import type { FormSession } from './hostedForms';

/** `label` names the card in the form's list. The other values fill in the form's fields. */
export type SampleCard = { label: string } & Record<string, string>;

/**
 * Read once, when the module loads, so a change to the script shows only after a restart.
 */
const FORM_SCRIPT = readFileSync(join(__dirname, 'formPage.js'), 'utf8');

const HEAD = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><link rel="icon" href="data:,">`;

/** In this page, Mervos' and ZAQ's apps show the payment form. The page forwards the form's messages to the app. */
export const PROXY_PAGE = `<!doctype html><html lang="en"><title>Payment</title>
<div id="iframe-container"></div>
<script>
  addEventListener('message', ({ source, data }) => {
    if (source === document.querySelector('iframe')?.contentWindow) ReactNativeWebView.postMessage(JSON.stringify(data));
  });
</script>`;

/** The empty message hides the loading indicator in Mervos' and ZAQ's checkout. */
export const formErrorPage = (message: string) =>
  `${HEAD}<title>Payment</title><p role="alert" style="font-family: system-ui">${escapeHtml(message)}</p>
  <script>parent.postMessage({}, '*')</script>`;

/** Keeps posting the message, like a hostile page. The app must ignore this message. */
export function foreignFrame(message: object): string {
  // Each round posts the message in both shapes that `post` in formPage.js uses, plain and wrapped
  // as a JSON string. The timer repeats it, so a listener that starts late gets it too.
  const script = `const message = ${JSON.stringify(message)};
    setInterval(() => [parent, parent.parent, top].forEach((target) => {
      target.postMessage(message, '*');
      target.postMessage({ message: JSON.stringify(message) }, '*');
    }), 50);`;
  // The attribute `sandbox` gives the messages another origin, like those of a hostile page.
  return `<iframe hidden sandbox="allow-scripts" srcdoc="${escapeHtml(`<script>${script}</script>`)}"></iframe>`;
}

/**
 * The script sets the class `invalid` on the div around the input, which makes the `small`
 * visible. `required` is needed because browsers don't apply `pattern` to an empty value.
 */
const fieldHtml = ({ name, label, pattern, problem, isHalfWidth }: Field) => `
  <div class="${isHalfWidth ? 'half' : ''}">
    <label for="${name}">${label}</label>
    <input id="${name}" name="${name}" pattern="${pattern}" inputmode="${name === 'name' ? 'text' : 'numeric'}" required>
    <small class="validation-message feedback">${problem}</small>
  </div>`;

/**
 * An option's value is the card's index in `samples`, and the script looks it up in the same
 * array. The select has no `name`, so it isn't submitted.
 */
function samplesHtml(samples: SampleCard[]): string {
  if (samples.length === 0) return '<small class="half">In the sandbox, any three digits will do.</small>';
  const options = samples.map(({ label }, index) => `<option value="${index}">${escapeHtml(label)}</option>`);
  return `<div><label for="sample">Sandbox samples</label>
    <select id="sample"><option value="">Fill in a sample…</option>${options.join('')}</select></div>`;
}

/**
 * The checkbox has no `pattern`, so the script neither validates nor reports it.
 */
const SAVE_BOX = '<div><label><input type="checkbox" name="isSaveCard"> Save this card</label></div>';

/** Testers can select one of the `samples` to fill in the form. */
export function formPage(session: FormSession, samples: SampleCard[], extraHtml: string): string {
  const { sessionKey, brand, buttonType = 'PAY', styles = '', offersToSave } = session;
  const { fields, height } = layoutOf(session);
  const hasClient = isNobixForm(session);
  const { colour, onColour } = BRAND_LOOKS[brand];
  // Escaped because the double quotes of the JSON would end the attribute. The browser decodes it
  // before the script parses it.
  const settings = escapeHtml(JSON.stringify({ sessionKey, height, hasClient, samples }));

  // The app's `styles` come last, so they win over the rules above them at equal specificity.
  // Without "<", they can't close the style element. The rule with `display: flex` leaves out
  // `[hidden]`, because it would otherwise show Nobix's form before `init`. The script stands
  // after the form, since it reads `document.forms[0]` at once.
  return `${HEAD}<title>Card details</title>
<style>
  * { box-sizing: border-box; }
  body { margin: 0; overflow: hidden; font: 16px system-ui, sans-serif; color: #1c1c1c; }
  form:not([hidden]) { position: relative; display: flex; flex-wrap: wrap; align-content: start; gap: 0 12px; height: ${height}px; }
  form > * { width: 100%; }
  .half { width: calc(50% - 6px); }
  label { display: block; margin-bottom: 6px; font-size: 12px; font-weight: 600; }
  input:not([type]), select, button { width: 100%; height: 50px; padding: 0 16px; font-size: 16px; }
  input, select { border: 1px solid #8a8a8a; border-radius: 6px; background: white; }
  select { border-style: dashed; color: #5c5c5c; }
  small { display: block; font-size: 12px; color: #5c5c5c; }
  small.half { padding-top: 26px; }
  .feedback { height: 20px; padding-top: 4px; visibility: hidden; }
  .invalid .feedback { visibility: visible; }
  .feedback, [role=alert] { color: #b3261e; }
  [role=alert] { margin: 6px 0 0; font-size: 14px; }
  div:has([type=checkbox]) label { margin-bottom: 14px; font-size: 16px; font-weight: 400; }
  button { position: absolute; bottom: 8px; border: 0; border-radius: ${brand === 'NOBIX' ? 25 : 0}px; background: ${colour}; color: ${onColour}; font-weight: 700; }
  ${styles.replaceAll('<', '')}
</style>
<form novalidate autocomplete="off" data-settings="${settings}" ${hasClient ? 'hidden' : ''}>
  ${fields.map(fieldHtml).join('')}${offersToSave ? SAVE_BOX : ''}${samplesHtml(samples)}
  <p role="alert"></p>
  <button>${escapeHtml(buttonType)}</button>
</form>
${extraHtml}<script>${FORM_SCRIPT}</script>`;
}
