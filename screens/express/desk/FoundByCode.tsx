import type { ExpressOrderRow, ExpressOrderType } from '@/api/station/parcels';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { FoundOrders } from '../orders/FoundOrders';
import { stationBlue } from '../orders/look';
import { useStationActions } from '../orders/useStationActions';
import { nothingFound, StationCard } from './stationOrders';

type Props = {
  rows: readonly ExpressOrderRow[];
  kind: ExpressOrderType;
  /** Of an order's details. */
  title: string;
  /** Something was done with an order, or its details were left. */
  finish: () => void;
};

/** The orders of one code, to be dealt with one by one or all at once. */
export function FoundByCode({ rows, kind, title, finish }: Props) {
  const { run, dialogs } = useStationActions(finish);
  const all = rows.map(({ orderNum }) => orderNum);
  return (
    <>
      <FoundOrders rows={rows} empty={nothingFound}>
        {(row) => <StationCard row={row} kind={kind} run={run} title={title} refresh={finish} />}
      </FoundOrders>
      {rows.length > 0 && (
        <FootButton color={stationBlue} onPress={() => run(kind === 0 ? '取件' : '揽件', ...all)}>
          {kind === 0 ? '一键取件' : '一键揽件'}
        </FootButton>
      )}
      {dialogs}
    </>
  );
}
