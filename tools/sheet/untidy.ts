import path from 'node:path';
import type { Page } from 'playwright-core';
import ts from 'typescript';

import type { Path } from '@/api';
import { operationOf } from '@/sandbox/server/answer';
import { root } from '../project';

/** What a less tidy server sends in place of the town's data. */
export type Spoil = (operation: Path, data: unknown) => unknown;

const isOptional = (field: ts.Symbol) => (field.flags & ts.SymbolFlags.Optional) !== 0;

const isEmpty = (sent: unknown) => sent === '' || (Array.isArray(sent) && sent.length === 0);

/** What is empty, or optional in `api/`, is null at any depth; `keeps` spares optional fields. */
function nullFields(keeps: (sent: unknown) => boolean): Spoil {
  const file = path.join(root, 'api/index.ts');
  const program = ts.createProgram([file], { strict: true, types: [] });
  const checker = program.getTypeChecker();
  const fieldType = (field?: ts.Symbol) =>
    checker.getNonNullableType(checker.getTypeOfSymbol(field!));
  const exported = checker.getExportsOfModule(
    checker.getSymbolAtLocation(program.getSourceFile(file)!)!,
  );
  const api = fieldType(exported.find(({ name }) => name === 'api'));

  function spoil(value: unknown, type?: ts.Type): unknown {
    if (!type || !value || typeof value !== 'object') return value;
    if (Array.isArray(value)) return value.map((one) => spoil(one, type.getNumberIndexType()));
    const record: Record<string, unknown> = { ...value };
    const fits = (kind: ts.Type) =>
      kind.getProperties().every((field) => isOptional(field) || field.name in record);
    for (const field of ((type.isUnion() && type.types.find(fits)) || type).getProperties()) {
      const sent = record[field.name];
      record[field.name] =
        isEmpty(sent) || (isOptional(field) && !keeps(sent)) ? null : spoil(sent, fieldType(field));
    }
    return record;
  }

  return (operation, data) => {
    const declared = [operation, 'types', 'data'].reduce(
      (type, name) => fieldType(type.getProperty(name)),
      api,
    );
    return spoil(data, declared);
  };
}

export const untidyServers: Record<string, () => Spoil> = {
  '--nulls': () => nullFields(() => false),
  // Most lists are optional themselves: only this one draws their rows.
  '--null-values': () => nullFields((sent) => typeof sent === 'object'),
  '--no-data': () => () => undefined,
};

/** From now on the page's successful replies are spoilt, but for the one that keeps it signed in. */
export const spoilReplies = (page: Page, spoil: Spoil) =>
  page.route('**/v1/**', async (route) => {
    const response = await route.fetch();
    const operation = operationOf(new URL(response.url()).pathname.replace('/v1/', ''));
    const reply = await response.json();
    if (operation && operation !== 'user/refreshToken' && reply.state === 200)
      reply.data = spoil(operation, reply.data);
    await route.fulfill({ response, json: reply });
  });
