/*
 * Checks that one `tell` reaches just the listeners registered before it that are still registered
 * when their turn comes.
 */
import { createListeners } from './listeners';

test('a round tells neither those who left during it nor those who joined', () => {
  const listeners = createListeners();
  const heard: string[] = [];
  listeners.add(() => {
    leave();
    listeners.add(() => heard.push('joined'));
  });
  const leave = listeners.add(() => heard.push('left'));
  listeners.add(() => heard.push('stayed'));
  listeners.tell();
  expect(heard).toEqual(['stayed']);
});
