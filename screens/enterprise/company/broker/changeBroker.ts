/*
 * Changes the company's broker on the server and settles doubtful outcomes by asking which broker
 * the company now has.
 */
import { noBroker } from '@/api/enterprise/companyBrokers';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';

/** Takes what the chooser hands back; tells the company's new broker, or nothing if refused. */
export async function changeBroker(chosenId: string) {
  // An empty choice becomes noBroker, so a success can be told from the undefined of a refusal.
  const updateLogisticsBrokerId = chosenId || noBroker;
  const reply = await makeSure({
    key: 'company broker',
    send: (how) =>
      HttpClient.post(
        'delivery/enterprise/logisticsBroker/updateLogisticsBroker',
        { updateLogisticsBrokerId },
        how,
      ),
    // The server's id is made a string before comparing, as 12 and '12' would not be equal.
    // Without data the change does not count as done.
    isDone: async () => {
      const { data } = await HttpClient.get('delivery/common/deliveryEnterpriseManageInit', {});
      return data && String(data.logisticsBrokerId) === updateLogisticsBrokerId;
    },
  });
  return reply.state === 200 ? updateLogisticsBrokerId : undefined;
}
