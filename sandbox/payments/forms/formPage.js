// formPages.ts passes the settings in the form's `data-settings` attribute.
const form = document.forms[0];
const { sessionKey, height, hasClient, samples } = JSON.parse(form.dataset.settings);
const inputs = [...form.querySelectorAll('input[pattern]')];
const reported = new Map();

/** At Nobix (`hasClient`), the app listens in this window. Otherwise, the page around this iframe forwards messages. */
function post(message) {
  if (hasClient) window.postMessage({ message: JSON.stringify(message) }, '*');
  else parent.postMessage(message, '*');
}

/**
 * Posts a field only when its validity differs from the last report. `reported` starts empty, so
 * the first call posts every field.
 */
function reportValidity() {
  for (const { name, validity } of inputs) {
    if (reported.get(name) !== validity.valid) post({ type: 3, emittedBy: name, isValid: validity.valid });
    reported.set(name, validity.valid);
  }
}

const mark = (input) => input.parentElement.classList.toggle('invalid', !input.validity.valid);

async function submit() {
  const response = await fetch(`/gateway/forms/submit?session=${sessionKey}`, {
    method: 'POST',
    body: new URLSearchParams(new FormData(form)),
  });
  const answer = await response.json();
  form.querySelector('[role=alert]').textContent = response.ok ? '' : answer.message;
  if (response.ok) answer.messages.forEach(post);
}

form.addEventListener('input', ({ target }) => {
  // The first option has no entry in `samples`, so choosing it leaves the inputs as they are.
  const sample = target.id === 'sample' && samples[target.value];
  for (const input of inputs) {
    if (sample) input.value = sample[input.name];
    // Typing can only clear an error here. A new one waits for blur or submit.
    if (input.validity.valid) mark(input);
  }
  if (!hasClient) reportValidity();
});

for (const input of inputs) input.addEventListener('blur', () => input.value && mark(input));

form.addEventListener('submit', (event) => {
  event.preventDefault();
  inputs.forEach(mark);
  // The form has `novalidate`, so this check is what stops invalid input from being sent. If the
  // request fails or the answer isn't JSON, the app gets the empty `response`.
  if (form.checkValidity()) submit().catch(() => post({ response: {} }));
});

if (hasClient) {
  window.uComClient = {
    init({ accessToken }) {
      // `accessToken` is the session key from the `/payment` response. The form stays hidden until
      // the two match.
      if (accessToken !== sessionKey) return;
      form.hidden = false;
      post({ height });
    },
  };
} else {
  post({ height: `${height}px` });
  reportValidity();
}
