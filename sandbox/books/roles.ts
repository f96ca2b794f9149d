import { roles, type Role } from '@/api/common/roles';

/** `subjectId` is a station's or a supplier's id in those roles, else the user's own. */
export type Subject = { role: Role; subjectId: string };

export const asUser = (userId: string, role: Role = roles.customer): Subject => ({
  role,
  subjectId: userId,
});

export const asStation = (stationId: string): Subject => ({
  role: roles.station,
  subjectId: stationId,
});

export const sameSubject = (a: Subject, b: Subject) =>
  a.role === b.role && a.subjectId === b.subjectId;
