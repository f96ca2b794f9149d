/*
 * Shows paged lists, menus and first loading, each as an example chosen from a bar of tabs. The
 * data comes from a fake server in this module that makes up its rows from the page number, so
 * nothing is stored and the same request gives the same rows. A flag shared by the whole module
 * makes that server fail, and a switch on two of the examples sets it.
 */
import { useState } from 'react';
import { Image, StyleSheet, Switch, View } from 'react-native';

import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { data as services } from '@/screens/home/blocks/homeServiceData';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { BadgeGridMenu } from '@/widgets/kit/menus/BadgeGridMenu';
import { IconNavGrid } from '@/widgets/kit/menus/IconNavGrid';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { TitleTabBar } from '@/widgets/kit/menus/TitleTabBar';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';

/**
 * The keys are the tab titles and the values are the components to show. The components are
 * function declarations further down, which are hoisted and so can be named here already.
 */
const examples = { 订单: Orders, 商品: Goods, 千行: Thousand, 菜单: Menus, 首次加载: FirstLoad };
type Example = keyof typeof examples;
/**
 * String keys keep the order they were written in, so a tab's index finds its title again in this
 * array.
 */
const titles = Object.keys(examples) as Example[];

export default function Lists() {
  const [chosen, setChosen] = useState<Example>('订单');
  // The capital letter is needed, as JSX takes a lower-case tag for a built-in element. A new
  // choice is a different component type, so React mounts it afresh and the state of the former
  // example is lost.
  const Chosen = examples[chosen];
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <TitleTabBar
          datas={titles.map((title) => ({ title, select: title === '订单' }))}
          subjectColor={accents.customer.main}
          listViewStyle={styles.examples}
          changeSelect={(_, index) => setChosen(titles[index]!)}
        />
      </View>
      <Chosen />
    </View>
  );
}

const states = ['全部', '待付款', '待发货', '待收货', '待评价', '已完成', '已取消', '售后中'];
/**
 * Rows pick a picture from here by number. The viewer in Goods takes the first 60 keys of the same
 * object, so the two cuts must stay equal for an index to mean the same picture in both.
 */
const shown = Object.values(pictures).slice(0, 60);
const pages = 20;

type Item = { id: string; number: number; title: string };
type Answer = { items: Item[]; hasNextPage: boolean; total: number };

/**
 * Lives outside React so that the fake server can read it at any time and the setting outlasts a
 * change of example. Changing it renders nothing, which is why the switch keeps a copy in state.
 */
let failing = false;
const setFailing = (fails: boolean) => {
  failing = fails;
};

/** Answers as a server would: twenty pages, slowly. */
async function askFakeServer(name: string, { pageNum, pageSize }: Paging): Promise<Reply<Answer>> {
  // The flag is read after this wait, so flipping the switch during the 250 ms still decides the
  // answer to a request already on its way.
  await new Promise((resolve) => setTimeout(resolve, 250));
  // A failure is an ordinary reply with state 0 and no data, not a rejected promise.
  if (failing) return { state: 0, message: '' };
  const items = Array.from({ length: pageSize }, (_, index): Item => {
    // Pages count from 1 and so do the rows: page 2 with a size of 10 gives numbers 11 to 20.
    const number = (pageNum - 1) * pageSize + index + 1;
    return { id: `${name}${number}`, number, title: `${name}第${number}单` };
  });
  // Pages 1 to 19 report a next one and page 20 does not. The total follows the size asked for, so
  // 10 per page gives 200 rows.
  const data = { items, hasNextPage: pageNum < pages, total: pages * pageSize };
  return { state: 200, message: '', data };
}

/**
 * Deleting only takes the row out of the list held on the client. The fake server keeps no record
 * of it, so loading that page again brings it back.
 */
function Orders() {
  const [tab, setTab] = useState(0);
  const list = usePagedList({
    query: tab,
    // The tab's title becomes the prefix of every id, so the first row of one tab and the first
    // row of another never share a key.
    load: (page) => askFakeServer(states[tab]!, page),
    rows: ({ items }) => items,
    keyOf: ({ id }) => id,
  });
  return (
    <Screen foot={<FailureSwitch />}>
      <StatusTabs
        tabs={states.map((title, index) => ({ title, count: index === 2 ? 3 : 0 }))}
        chosen={tab}
        choose={setTab}
      />
      <PagedList list={list} gap={space.gap} edge={space.edge}>
        {(item) => (
          <OrderRow
            item={item}
            remove={() => list.change((rows) => rows.filter(({ id }) => id !== item.id))}
          />
        )}
      </PagedList>
    </Screen>
  );
}

function FailureSwitch() {
  // Starts from the module's flag, so the switch shows the right position when it is mounted again
  // in another example.
  const [on, setOn] = useState(failing);
  return (
    <View style={styles.switch}>
      <Text style={styles.note}>请求失败</Text>
      <Switch
        accessibilityLabel="请求失败"
        value={on}
        onValueChange={(value) => {
          // Both are needed: the first changes what the server answers, the second moves the
          // switch on screen.
          setFailing(value);
          setOn(value);
        }}
      />
    </View>
  );
}

/**
 * Number 3 gives a price of 4.50, and the remainder lets pictures repeat once the numbers pass the
 * end of the array. The delete button appears only when remove is passed.
 */
function OrderRow({ item, remove }: { item: Item; remove?: () => void }) {
  return (
    <View style={styles.card}>
      <Image
        source={shown[item.number % shown.length]}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{item.title}</Text>
        <Text style={styles.note}>服务站自提，今天 18:00 前送达</Text>
        <Text style={styles.price}>￥{(item.number * 1.5).toFixed(2)}</Text>
      </View>
      {remove && (
        <DebouncedTouchable Click={remove}>
          <Text style={styles.note}>删除</Text>
        </DebouncedTouchable>
      )}
    </View>
  );
}

function Goods() {
  // Holds the item's number, not its place in the list; undefined means the viewer is closed. The
  // viewer applies the same remainder as the tile, so with 60 pictures item 61 opens at index 1,
  // the one that was pressed.
  const [viewed, setViewed] = useState<number>();
  const list = usePagedList({
    load: (page) => askFakeServer('商品', page),
    rows: ({ items }) => items,
    keyOf: ({ id }) => id,
  });
  return (
    <Screen>
      <PagedList
        list={list}
        columns={2}
        gap={space.gap}
        edge={space.edge}
        nextPageAt="rest"
        header={
          <IconNavGrid dataArray={services} click={({ title }) => ToastComponent.show(title)} />
        }
        pinned={
          <StatusTabs tabs={[{ title: '综合' }, { title: '销量' }]} chosen={0} choose={() => {}} />
        }
      >
        {(item) => (
          <DebouncedTouchable style={styles.tile} Click={() => setViewed(item.number)}>
            <Image
              source={shown[item.number % shown.length]}
              resizeMode="contain"
              style={styles.large}
            />
            <Text style={styles.title}>{item.title}</Text>
          </DebouncedTouchable>
        )}
      </PagedList>
      {viewed !== undefined && (
        <PictureViewer
          pictures={Object.keys(pictures).slice(0, 60)}
          first={viewed % shown.length}
          close={() => setViewed(undefined)}
        />
      )}
    </Screen>
  );
}

/**
 * The page size is 1000 divided by 20 pages, which is 50, so scrolling to the end yields exactly a
 * thousand rows. They get no remove and so show no delete button.
 */
function Thousand() {
  const list = usePagedList({
    load: (page) => askFakeServer('千行', page),
    rows: ({ items }) => items,
    keyOf: ({ id }) => id,
    pageSize: 1000 / pages,
  });
  return <PagedList list={list}>{(item) => <OrderRow item={item} />}</PagedList>;
}

function Menus() {
  // Pressing any icon sets this to 1, which takes the first entry from no unread messages to one.
  const [unread, setUnread] = useState(0);
  // The counts cover the edges of a badge: none, one digit, two digits, the step from 99 to 100,
  // and a missing number.
  const roles = [0, 7, 99, 100, undefined].map((num, index) => ({
    num,
    roleLinkName: `角色${index + 1}`,
    roleAvatarUrl: 'home_icon_fuwuzhan',
  }));
  // Entries name themselves by either title or categoryName, so the grid is shown with both
  // shapes.
  const entries = [
    { img: 'icon_fw_sy_notice', title: '消息中心', unreadMessages: unread },
    { img: 'icon_fw_sy_staff', title: '邀请', isPendingInvite: '0' },
    { img: 'icon_fw_sy_goods', categoryName: '生鲜水果蔬菜' },
    { img: 'icon_fw_sy_kuaidi', categoryName: '家用电器' },
  ];
  return (
    <Screen scroll onRefresh={() => new Promise((resolve) => setTimeout(resolve, 800))}>
      <IconNavGrid dataArray={entries} click={() => setUnread(1)} />
      <BadgeGridMenu num={4} dataArray={roles} click={() => {}} />
      <AutoHeightPage url={reportingPage} spinner style={styles.framed} />
    </Screen>
  );
}

/**
 * The page is encoded because characters such as # and % have a meaning of their own in a URL. Its
 * script stands last, so the paragraphs are already there when the height is measured. In the app
 * it posts to the web view's bridge, in a browser to the parent window; only the latter uses the
 * '*' as its target.
 */
const reportingPage = `data:text/html;charset=utf-8,${encodeURIComponent(
  `<meta name="viewport" content="width=device-width"><body style="margin:12px">
  ${'<p>这一页把自己的高度告诉应用。</p>'.repeat(12)}
  <script>(window.ReactNativeWebView || parent).postMessage(
    String(document.documentElement.scrollHeight), '*')</script>`,
)}`;

/**
 * Loads a single page of three rows and draws them from the function passed as a child. The switch
 * sits outside Screen, so it doesn't depend on how the load went.
 */
function FirstLoad() {
  const order = useLoaded(() => askFakeServer('详情', { pageNum: 1, pageSize: 3 }));
  return (
    <>
      <Screen loaded={order} scroll onRefresh={order.reload}>
        {({ items }) => items.map((item) => <OrderRow key={item.id} item={item} />)}
      </Screen>
      <FailureSwitch />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { paddingVertical: 8, backgroundColor: colors.surface },
  examples: { width: '100%', paddingHorizontal: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: scaleSize(10),
    borderRadius: 6,
    backgroundColor: colors.surface,
  },
  picture: { width: scaleSize(70), height: scaleSize(70), marginRight: scaleSize(10) },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: type.title, color: colors.text },
  note: { fontSize: type.note, color: colors.textFaint },
  price: { fontSize: type.title, color: colors.price },
  tile: { padding: 10, borderRadius: 6, backgroundColor: colors.surface },
  large: { width: '100%', height: scaleSize(120) },
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    padding: 8,
    backgroundColor: colors.surface,
  },
  framed: { margin: 12 },
});
