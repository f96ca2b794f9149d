/*
 * Splits each line of a script at its source map's segments and adds up their lengths under the
 * package or file they come from.
 */
import { readFileSync } from 'node:fs';

import { decodedMappings, TraceMap, type SourceMapInput } from '@jridgewell/trace-mapping';

/** How many bytes of a built script come from each package or file of ours, largest first. */
export function partsOf(script: string) {
  const lines = readFileSync(script, 'utf8').split('\n');
  const map = new TraceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8')) as SourceMapInput);
  const sizes = new Map<string, number>();
  decodedMappings(map).forEach((segments, line) => {
    segments.forEach(([column, source], index) => {
      if (source === undefined) return;
      // A segment runs to the column of the next, the last one to the line's end: columns 0 and 40
      // give the first 40.
      const end = segments[index + 1]?.[0] ?? lines[line]?.length ?? column;
      const file = map.sources[source] ?? '';
      const [, name] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file) ?? [];
      const part = name ?? file.replace(/^.*?\/(?=(api|app|core|platform|widgets|assets)\/)/, '');
      sizes.set(part, (sizes.get(part) ?? 0) + end - column);
    });
  });
  return [...sizes].sort(([, a], [, b]) => b - a);
}
