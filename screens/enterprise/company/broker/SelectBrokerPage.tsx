/*
 * Lets a person search for a broker and hands the chosen one, or none, to the caller's refresh
 * before closing. Two pieces of text are kept apart: what stands in the field, and the key words
 * the list was last asked for. In each row the portrait opens the profile on top of this page,
 * while the rest of the row chooses the broker.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListedBroker } from '@/api/enterprise/companyBrokers';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { Avatar } from '@/widgets/post/Avatar';
import { StarRatingView } from '@/widgets/product/StarRatingView';
import { nothingFound } from '@/widgets/search/texts';

export default function SelectBrokerPage({ params, back }: ScreenProps<'SelectBrokerPage'>) {
  // What the field shows. It can run ahead of the key words, but only by being empty.
  const [text, setText] = useState('');
  // Deleting the text down to nothing keeps the results, until the cross or a pull.
  const [keyWords, setKeyWords] = useState('');
  // The key words are given as the query as well as sent in the request, so a new search makes a
  // new list instead of adding pages to the old one.
  const list = usePagedList({
    query: keyWords,
    load: (page) =>
      HttpClient.get('delivery/enterprise/logisticsBroker/logisticsBrokerSearch', {
        keyWords,
        ...page,
      }),
    rows: (data) => data.pageData,
    keyOf: (broker) => broker.id,
    endLineFrom: 7,
    keepRows: true,
  });

  // The caller is told first and the page closes after that. Choosing nobody comes through here as
  // two empty strings, and it is for the caller to say what that means.
  const [select] = useSubmit((id: string, name: string) => {
    params.refresh?.(id, name);
    back();
  });

  // Pulling the list reloads it when field and key words agree. If the field was emptied by
  // deleting, the pull takes over the empty text instead, and the changed query brings the
  // unfiltered list. The clearsMore flag marks that same state, in which the field is empty but
  // the cross still has a filter to remove.
  return (
    <Screen>
      <View style={styles.band}>
        <SearchField
          placeholder="请输入物流经纪人的姓名或编号"
          maxLength={20}
          text={text}
          clearsMore={!text && !!keyWords}
          onChangeText={(typed) => {
            setText(typed);
            // Typing 'ab' and deleting it again leaves text empty while the key words stay at 'a',
            // the last text that was not empty, so the results do not jump back to the full list.
            if (typed) setKeyWords(typed);
          }}
          onClear={() => {
            // Unlike deleting, the cross empties both, which also lifts the filter.
            setText('');
            setKeyWords('');
          }}
        />
      </View>
      <PagedList
        list={list}
        onRefresh={async () => (text === keyWords ? list.reload() : setKeyWords(text))}
        empty={nothingFound}
        header={
          <DebouncedTouchable style={styles.none} Click={() => select('', '')}>
            <Text variant="label">暂不选择</Text>
          </DebouncedTouchable>
        }
      >
        {(broker) => <BrokerRow broker={broker} select={select} />}
      </PagedList>
    </Screen>
  );
}

type RowProps = { broker: ListedBroker; select: (id: string, name: string) => void };

/**
 * The row has two touch targets side by side, not one within the other, so a press on the portrait
 * cannot also choose the broker.
 */
function BrokerRow({ broker, select }: RowProps) {
  const { push } = useNav();
  const { id, contactUser } = broker;
  // With brokerManage false the profile counts the services of this month and offers no exchange.
  // It is pushed, so the chooser stays beneath it with its search.
  const show = () => push('LogisticsBrokerPage', { title: '经纪人资料', id, brokerManage: false });
  // The phone number arrives with '...' in place of its middle digits: '138...1234' is drawn as
  // '138 **** 1234'. A broker without a number gets an empty text.
  return (
    <View style={styles.row}>
      <DebouncedTouchable
        accessibilityLabel={`查看${contactUser}的资料`}
        style={styles.face}
        Click={show}
      >
        <Avatar uri={broker.userAvatarUrl} size={44} />
      </DebouncedTouchable>
      <DebouncedTouchable style={styles.facts} Click={() => select(id, contactUser)}>
        <View style={styles.line}>
          <View style={styles.name}>
            <Text variant="label" bold numberOfLines={1} style={styles.shrinks}>
              {contactUser}
            </Text>
            <StarRatingView startLevel={broker.starLevel} color={colors.coral} isShowNum={false} />
          </View>
          <Text variant="small">{broker.brokerNumber}</Text>
        </View>
        <View style={styles.line}>
          <Text variant="small">{broker.contactPhone?.replace('...', ' **** ')}</Text>
          <Text variant="note">本月累计服务：{broker.monthServicesNumber}次</Text>
        </View>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * The name shrinks before the stars do, so a long one is cut off and the rating stays whole. The
 * line below a row belongs to the facts, so it starts to the right of the portrait.
 */
const styles = StyleSheet.create({
  band: {
    paddingHorizontal: space.edge,
    paddingVertical: space.gap,
    backgroundColor: colors.surface,
  },
  none: {
    marginVertical: space.gap,
    paddingHorizontal: space.edge,
    paddingVertical: scaleSize(14),
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', backgroundColor: colors.surface },
  face: { padding: space.edge },
  facts: {
    flex: 1,
    justifyContent: 'center',
    gap: scaleSize(5),
    paddingRight: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
});
