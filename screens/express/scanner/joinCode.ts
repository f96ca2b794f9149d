import type { JoinCode } from '@/api/enterprise/companyStaff';

const isId = (value: unknown): value is string | number =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/** Nothing for a text that isn't a company's code. */
export function readJoinCode(text: string): JoinCode | undefined {
  try {
    const { deliveryEnterpriseId, sharerId } = JSON.parse(text) as Record<string, unknown>;
    if (isId(deliveryEnterpriseId) && isId(sharerId)) return { deliveryEnterpriseId, sharerId };
  } catch {
    // Any code may come in front of a camera.
  }
  return undefined;
}
