/**
 * In tests the contact picker opens nothing and resolves with undefined.
 */
export const ContactsPicker = { openContacts: async () => undefined };
