// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { logIn } from './logIn';

vi.mock('../platform/siteAccess');

/** WordPress's answer to a login that it refuses. */
const refusal = (code: string, words: string) =>
  JSON.stringify({
    success: false,
    data: [{ code, message: `<strong>Error:</strong> ${words} <a href="/wp-login.php">Lost your password?</a>` }],
  });

test.each([
  ['no password', '', '', { username: '', password: 'Please enter password' }],
  [
    'a wrong password',
    'secret',
    refusal('incorrect_password', 'The password for <strong>dana</strong> is incorrect.'),
    { password: 'The password for dana is incorrect.' },
  ],
  [
    'an unknown name',
    'secret',
    refusal('invalid_username', 'The username <strong>dana</strong> is not registered.'),
    { username: 'The username dana is not registered.' },
  ],
  ['a refusal without a word', 'secret', '0', { password: 'The username or the password is wrong.' }],
  ['a customer', 'secret', '{"id":5,"role":"customer"}', { username: 'Login as administrator or editor or vendor' }],
])('%s is told at its field', async (_who, password, answer, problems) => {
  const api = new ApiClient(async ({ address }) => ({
    status: answer.startsWith('{"id"') ? 200 : 400,
    reason: '',
    headers: {},
    body: new TextEncoder().encode(answer),
    address,
  }));
  const app = { model: new AppModel(), api } as App;
  await expect(logIn(app, { username: 'dana', password })).rejects.toMatchObject({ problems });
});

test('a site that forgets the login at once is told of', async () => {
  const api = new ApiClient(async ({ address }) => ({
    status: 200,
    reason: 'OK',
    headers: {},
    body: new TextEncoder().encode(address.endsWith('login') ? '{"id":5,"role":"editor"}' : '{"user":false}'),
    address,
  }));
  const app = { model: new AppModel(), api, themeStore: new ThemeSettingsStore() } as unknown as App;
  const problem = new Promise((tell) => {
    app.model.statusSubject.listen(({ kind, text }) => kind === 'error' && tell(text));
  });
  expect(await logIn(app, { username: 'dana', password: 'secret' })).toBe(true);
  expect(await problem).toContain('didn’t keep your login');
  expect(app.model.shopData.user.id).toBe(0);
});
