import { Contact, requestPermissionsAsync } from 'expo-contacts';

/** A chosen entry of the phone book; the number as it stands there, blanks included. */
export type ChosenContact = { name: string; phone: string };

export const ContactsPicker = {
  /** Nothing if the user left without a choice; rejects where no contact can be read. */
  async openContacts(): Promise<ChosenContact | undefined> {
    if (!(await requestPermissionsAsync()).granted) throw new Error('no contacts');
    const contact = await Contact.presentPicker();
    if (!contact) return undefined;
    const [name, phones] = await Promise.all([contact.getFullName(), contact.getPhones()]);
    return { name, phone: phones[0]?.number ?? '' };
  },
};
