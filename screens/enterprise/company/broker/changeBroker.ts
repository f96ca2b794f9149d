import { noBroker } from '@/api/enterprise/companyBrokers';
import { HttpClient } from '@/core/net/HttpClient';

/** Takes what the chooser hands back; tells the company's new broker, or nothing if refused. */
export async function changeBroker(chosenId: string) {
  const updateLogisticsBrokerId = chosenId || noBroker;
  const reply = await HttpClient.post('delivery/enterprise/logisticsBroker/updateLogisticsBroker', {
    updateLogisticsBrokerId,
  });
  return reply.state === 200 ? updateLogisticsBrokerId : undefined;
}
