import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';

/** What crosses screens that don't know each other. */
type Event =
  /** The location records were written anew. */
  | 'refreshLocationData'
  /** The stored record of who is signed in has changed. */
  | 'userInfoChanged'
  /** A message has arrived in a talk that may have been left, and opened again, since. */
  | 'messageSent'
  /** One hasn't: its text waits for the talk's box. */
  | 'messageFailed'
  /** A chosen address was edited in the address book, and is stored anew. */
  | 'chosenAddressEdited'
  /** The wizard for a house was given up after a try that may have arrived unseen. */
  | 'listingInDoubt';

const listeners = new Map<Event, Set<() => void>>();

export const sendEvent = (event: Event) => listeners.get(event)?.forEach((listen) => listen());

export function useEvent(event: Event, listen: () => void) {
  const newest = useNewest(listen);
  useEffect(() => {
    const all = listeners.get(event) ?? new Set();
    listeners.set(event, all.add(newest));
    return () => {
      all.delete(newest);
    };
  }, [event, newest]);
}
