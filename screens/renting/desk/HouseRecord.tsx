import type { ViewingRecord } from '@/api/renting/houseLetting';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { timeText } from '../house/houseFacts';
import { ViewingCard } from './ViewingCard';

const verdicts: Record<string, string> = { 0: '不合适', 1: '合适' };

/** What leasers said of a house after they had seen it. */
export default function HouseRecord({
  params: { serviceId, houseId },
}: ScreenProps<'HouseRecord'>) {
  const list = usePagedList({
    endLineFrom: 3,
    load: (page) =>
      HttpClient.get('houseServiceStation/getHouseRecordInfo', { serviceId, houseId, ...page }),
    rows: (data) => data.houseServiceRecordDtoList,
    keyOf: ({ reserveNum }: ViewingRecord) => reserveNum,
  });
  return (
    <Screen>
      <PagedList list={list} gap={space.gap} empty={false} canRefresh={false} nextPageAt={0.01}>
        {(record) => (
          <ViewingCard
            number={record.reserveNum}
            leaser={record.leaserName}
            time={timeText(record.checkTime)}
            comment={record.checkComment}
          >
            <Text variant="body" bold>
              {verdicts[String(record.intentionType)] ?? '未标明意向'}
            </Text>
          </ViewingCard>
        )}
      </PagedList>
    </Screen>
  );
}
