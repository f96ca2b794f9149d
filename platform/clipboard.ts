import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** The clipboard's text; empty where reading it isn't allowed. */
export const readClipboard = () => getStringAsync().catch(() => '');

/** Tells whether the text is there now. */
export const writeClipboard = (text: string) => setStringAsync(text).catch(() => false);
