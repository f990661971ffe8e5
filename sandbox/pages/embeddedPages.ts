/*
 * Builds the interactive parts of the sandbox's web pages, which run in the app's web view or in
 * an iframe. `controlsOf` picks a page's builder by name and puts the bridge script in front of
 * its HTML, because the buttons call that script's `post` and `leaveFor`. Messages start as
 * objects, become JSON inside a script, and are escaped once more as an attribute.
 */
import { escapeHtml } from '../http/htmlPage';

/** `origin` is the sandbox's URL, and `site` the URL of the brand's pages, such as `${origin}/pages/nobix`. */
export type PageVisit = { query: Record<string, unknown>; site: string; origin: string };

/** With this script, a page sends messages to the app, from a web view or an iframe. */
const BRIDGE = `<script>
  function post(message) {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  }
  function leaveFor(url) {
    if (parent === window) location.href = url;
    else post({ openUrl: url });
  }
</script>`;

/**
 * The script contains double quotes from JSON, which would end the `onclick` attribute early
 * without escaping. The browser decodes them before it runs the script. The label is inserted
 * unescaped.
 */
const button = (label: string, script: string) => `<button onclick="${escapeHtml(script)}">${label}</button>`;

/**
 * The closing semicolon lets several messages be joined into one script, as the Delete button
 * does.
 */
const posting = (message: object) => `post(${JSON.stringify(message)});`;

/**
 * The last two parameters are also the payload's keys, so renaming them would change the message.
 */
const deletionStep = (outcome: string, account_engagement: string, account_deletion_step: string) =>
  posting({
    messageCode: `account_deletion_${outcome}`,
    analytics: { event_name: 'Account', payload: { account_engagement, account_deletion_step } },
  });

/**
 * One click on Delete posts two messages, step 3 and then step 4. The page itself sends no
 * request.
 */
const deleteAccount = () =>
  button(
    'Delete',
    deletionStep('processed', 'Account Delete Web Yes', '3') + deletionStep('success', 'Account Delete Success', '4'),
  ) + button('Cancel', deletionStep('cancelled', 'Account Delete Web No', '3'));

function verifyTeacher({ query: { accountId, firstName = '', lastName = '' }, site, origin }: PageVisit): string {
  // Encoding keeps an id with a slash within one path segment, and `JSON.stringify` makes the
  // address a quoted string in the script.
  const address = JSON.stringify(`${origin}/pages/teachers/${encodeURIComponent(String(accountId))}`);
  const script = `fetch(${address}, { method: 'POST' }).then(({ ok }) =>
    ok ? leaveFor(${JSON.stringify(`${site}/branch-account-link`)}) : (document.getElementById('problem').hidden = false))`;
  return `<p><b>${escapeHtml(`${firstName} ${lastName}`)}</b></p>${button('I am a teacher', script)}
    <p id="problem" role="alert" hidden>We could not find your account.</p>`;
}

/**
 * The query is escaped because it comes from the URL. Reading cookies can throw in a sandboxed
 * iframe, hence the `try`.
 */
const play = ({ query }: PageVisit) => `
  ${button('Play trivia', posting({ name: 'trivia_actions', parameters: { trivia_action: 'start' } }))}
  ${button('Sign in', posting({ command: 'navigate', url: '/account/log-in/' }))}
  <details style="overflow-wrap: anywhere"><summary><small>What the app sent</small></summary><small>Query: ${escapeHtml(JSON.stringify(query))}<br>Cookies: <span id="cookies">none</span></small></details>
  <script>try { if (document.cookie) cookies.textContent = document.cookie; } catch {}</script>`;

/**
 * The script reaches `address` and `answer` as globals named after the elements' ids, so both have
 * to change together.
 */
const delivery = () => `<label>Your address<input id="address" autocomplete="street-address"></label>
  ${button('Find a courier', "answer.textContent = address.value ? 'A courier can be at ' + address.value + ' in 35 minutes.' : 'Enter your address first.'")}
  <p id="answer" role="status"></p>`;

/**
 * These names must also be in the list in `pageRoutes.ts`, which is searched first.
 */
const PAGES = new Map<string, (visit: PageVisit) => string>([
  ['delete-account', deleteAccount],
  ['sheer-id-webview', verifyTeacher],
  ['play-fan-hub', play],
  ['delivery', delivery],
]);

/** The HTML of a page's buttons and fields. Empty for pages that only show text. */
export function controlsOf(name: string, visit: PageVisit): string {
  const page = PAGES.get(name);
  return page ? BRIDGE + page(visit) : '';
}
