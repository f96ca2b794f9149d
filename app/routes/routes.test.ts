import { routes } from './all';
import type { Route } from './route';

// Links from the server and pushed messages may name any route, and bring no parameters.
test.each(Object.entries(routes) as [string, Route][])(
  '%s has a header without parameters, and its code loads',
  async (_name, { header, screen }) => {
    if (header) expect(header({}).title).toEqual(expect.not.stringContaining('undefined'));
    expect((await screen()).default).toEqual(expect.any(Function));
  },
);
