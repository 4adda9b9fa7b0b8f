// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { logIn } from './logIn';

vi.mock('../platform/siteAccess');

/** As WordPress writes it. */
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
