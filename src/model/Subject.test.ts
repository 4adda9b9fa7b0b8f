import { expect, test } from 'vitest';
import { Subject } from './Subject';

test('listeners hear every message in order, new ones the latest first, former ones nothing', async () => {
  const subject = new Subject<string>();
  const heard: string[] = [];
  subject.send('a');
  subject.send('b');
  const end = subject.listen((message) => heard.push(message));
  subject.send('c');
  expect(heard).toEqual([]);
  await Promise.resolve();
  subject.send('d');
  end();
  await Promise.resolve();
  expect(heard).toEqual(['b', 'c']);
});
