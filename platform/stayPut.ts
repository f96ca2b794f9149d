import type { FlatList } from 'react-native';

/** Phones leave a list where it is when its rows change place. */
export const stayPut = (_list: FlatList | null) => {};
