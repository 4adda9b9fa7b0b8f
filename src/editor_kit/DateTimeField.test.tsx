// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DateTimeField } from './DateTimeField';
import { show, tap } from './testScreen';

beforeEach(() => {
  // A time zone west of Greenwich, where a day begins later than in UTC.
  vi.stubEnv('TZ', 'America/New_York');
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 5, 9, 15) });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  ['2026-03-07T14:30:00.000', 'End Date: 7 Mar 2026', '2026-03-07T14:30:00.000', 'the stored day and time'],
  ['2026-03-07', 'End Date: 7 Mar 2026', '2026-03-07T00:00:00.000', 'a day without a time begins at midnight here'],
  ['2025-12-24T18:00:00.000', 'End Date: 24 Dec 2025', '2026-03-05T18:00:00.000', 'today is the earliest day'],
  ['soon', 'End Date: 5 Mar 2026', '2026-03-05T09:15:00.000', 'what is no date counts as now'],
])('%s is shown as "%s" and, confirmed, becomes %s: %s', async (stored, shown, expected) => {
  const changes = vi.fn();
  await show(<DateTimeField label="End Date" value={stored} onChange={changes} />);
  await tap(shown);
  await tap('Cancel');
  expect(changes).not.toHaveBeenCalled();
  await tap(shown);
  await tap('OK');
  expect(changes).toHaveBeenCalledExactlyOnceWith(expected);
});
