import type { ChosenContact } from './contacts';

type ContactsManager = {
  select: (fields: ('name' | 'tel')[]) => Promise<{ name?: string[]; tel?: string[] }[]>;
};

/** Only browsers on phones open the phone book, and only to secure pages. */
export const ContactsPicker = {
  async openContacts(): Promise<ChosenContact | undefined> {
    const { contacts } = navigator as Navigator & { contacts?: ContactsManager };
    if (!contacts) throw new Error('no contacts');
    const [chosen] = await contacts.select(['name', 'tel']);
    return chosen && { name: chosen.name?.[0] ?? '', phone: chosen.tel?.[0] ?? '' };
  },
};
