// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { documentKinds } from '../../model/documents/documentKinds';
import { documentsBehindTiles } from './Dashboard';

test('each document is behind a tile, which tells when it has unsaved changes', () => {
  // The home page and the theme have tabs of their own, and templates are saved where they are added.
  const { homePage: _home, theme: _theme, myTemplates: _templates, ...others } = documentKinds;
  const behind = documentsBehindTiles('woocommerce').map(({ option }) => option);
  const kinds = Object.values(others).filter((kind) => typeof kind === 'object');
  expect(kinds.filter(({ option }) => !behind.includes(option))).toEqual([]);
});
