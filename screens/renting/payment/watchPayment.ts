import { isSigningIn } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';

let stopRunning: (() => void) | undefined;

/**
 * Asks every five seconds how far a payment is, until it is paid or a minute after the first answer.
 * It outlives its screen, and ends the one before it. Tells how to stop it.
 */
export function watchPayment(orderNum: string) {
  stopRunning?.();
  let deadline: ReturnType<typeof setTimeout> | undefined;
  let stopped = false;
  const stop = () => {
    stopped = true;
    clearInterval(poll);
    clearTimeout(deadline);
  };
  const poll = setInterval(async () => {
    if (isSigningIn()) return;
    const { data } = await HttpClient.get('pay/paymentSchedule', { orderNum });
    if (data?.paymentSchedule === 2) stop();
    else if (!stopped) deadline ??= setTimeout(stop, 60_000);
  }, 5000);
  stopRunning = stop;
  return stop;
}
