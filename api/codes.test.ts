import { readdirSync } from 'node:fs';
import { join } from 'node:path';

type Codes = [name: string, numbers: number[]];

const codes = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .flatMap((file) => Object.entries<object>(require(join(__dirname, file))))
  .map(([name, value]): Codes => [name, Object.values(value)])
  .filter(([, numbers]) => numbers.length > 0 && numbers.every((each) => typeof each === 'number'));

// The town takes its codes from here, so no other test would notice two that were mixed up.
test.each(codes)('the codes of %s rise, each with a meaning of its own', (_name, numbers) => {
  expect(numbers).toEqual([...new Set(numbers)].sort((a, b) => a - b));
});
