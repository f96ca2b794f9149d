/** In which capacity someone chats, is notified or is reported. */
export const roles = {
  customer: 0,
  cloudStore: 1,
  supplier: 2,
  driver: 3,
  rider: 4,
  station: 5,
  landlord: 6,
} as const;

export type Role = (typeof roles)[keyof typeof roles];
