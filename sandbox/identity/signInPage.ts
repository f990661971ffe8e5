import type { Brand } from '../brand';
import { htmlPage } from '../http/htmlPage';

const field = (label: string, name: string, type: string, autocomplete: string) =>
  `<label>${label}<input name="${name}" type="${type}" autocomplete="${autocomplete}" required></label>`;

const EMAIL = field('Email', 'email', 'email', 'email');

const FORMS = {
  signin: {
    title: 'Sign in',
    fields: [EMAIL, field('Password', 'password', 'password', 'current-password')],
    footer: `New here? <a href="?screen=signup">Create an account</a><br>
      <small>The sample customer is alex@example.com with the password “sandbox”.</small>`,
  },
  signup: {
    title: 'Create account',
    fields: [
      field('First name', 'firstName', 'text', 'given-name'),
      field('Last name', 'lastName', 'text', 'family-name'),
      EMAIL,
      field('Password', 'password', 'password', 'new-password'),
    ],
    footer: 'Already have an account? <a href="?screen=signin">Sign in</a>',
  },
};

/** `uid` is the id of this sign-in. */
export function signInPage(brand: Brand, uid: string, screen: keyof typeof FORMS, problem?: string): string {
  const { title, fields, footer } = FORMS[screen];
  return htmlPage(
    brand,
    title,
    `${problem ? `<p role="alert">${problem}</p>` : ''}
    <form method="post" action="/sign-in/${uid}">
      <input type="hidden" name="screen" value="${screen}">${fields.join('')}<button>${title}</button>
    </form>
    <p>${footer}</p>`,
  );
}
