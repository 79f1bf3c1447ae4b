import { getComposingModule } from '@qv/integration';
import { START_PAGE_CONFIGS } from '../../packages/startpage/src/start-screen/module-lists';

// The page leaves out a module that nobody has registered, and says nothing.
test("every module of every country's start page is registered by the start", () => {
  require('./index');
  const types = Object.values(START_PAGE_CONFIGS).flatMap((entries = []) => entries.map(({ type }) => type));
  expect(types.filter(type => !getComposingModule(type))).toEqual([]);
});
