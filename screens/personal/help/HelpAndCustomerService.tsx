/*
 * Lets the user browse and search help questions, with the categories on the left and the
 * questions of the current one on the right. The outer component loads the categories and mounts
 * Questions only when there are some. Inside, typing changes only text; a search or a press on a
 * category goes through ask, which copies the text into asked, and asked is what the list loads
 * by. Pressing a question opens its details together with the contact that came with the list.
 */
import { useRef, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { HelpCategory, Question } from '@/api/personal/help';
import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

export default function HelpAndCustomerService() {
  const categories = useLoaded(() =>
    HttpClient.get('common/getAllProblemClassification', { simpleInformation: 0, accessType: 1 }),
  );
  // Questions reads the first category without checking for it, so an empty answer has to be
  // caught here.
  return (
    <Screen loaded={categories} background={colors.surface}>
      {(all) =>
        all.length > 0 ? (
          <Questions categories={all} />
        ) : (
          <EmptyStateView img="" content="暂无内容" />
        )
      }
    </Screen>
  );
}

/**
 * Needs at least one category, as the first is selected from the start. An empty detailName then
 * asks for its questions without a search text.
 */
function Questions({ categories }: { categories: HelpCategory[] }) {
  const { open } = useNav();
  const [text, setText] = useState('');
  // Counted, so that the same search can be made again.
  const [asked, setAsked] = useState({
    classificationId: categories[0]!.id,
    detailName: '',
    count: 0,
  });
  // These are the values of the last search. The field may already hold other text, which must not
  // affect the pages still to come.
  const { classificationId, detailName } = asked;
  // A ref is enough, because the contact is read only when a question is pressed and is not drawn
  // here.
  const contact = useRef('');
  const list = usePagedList({
    query: asked.count,
    // Uses the searched values and not the typed text, so page 2 belongs to the same search as
    // page 1 even if the user has typed on in between.
    load: (page) =>
      HttpClient.get('common/getAllProblemClassificationDetail', {
        classificationId,
        detailName,
        ...page,
        accessType: 1,
      }),
    rows: (data) => data.problemClassificationDetailDtoList,
    onPage: (data) => {
      // Each page that arrives replaces the contact, and one without a contact sets it back to
      // empty.
      contact.current = data.contact ?? '';
    },
    keyOf: (question) => question.classificationDetailId,
    pageSize: 30,
    endLineFrom: 11,
    keepRows: true,
  });
  // The single way to start a search, used by the keyboard, the button and the categories.
  const ask = (categoryId: string) => {
    Keyboard.dismiss();
    // The text is taken over at this moment, also when a category is pressed, so the new category
    // is searched with whatever the field holds. Going from count 1 to 2 makes a new query even if
    // category and text are the same.
    setAsked({ classificationId: categoryId, detailName: text, count: asked.count + 1 });
  };
  // Hands over the whole question, so the details page receives its text without needing another
  // request for it.
  const read = ({ classificationDetail, classificationDetailId, classificationTital }: Question) =>
    open('ProblemDetails', {
      classificationDetailL: classificationDetail,
      classificationDetailId,
      classificationTital,
      contact: contact.current,
    });

  // keyboardShouldPersistTaps lets the first tap on a category count while the keyboard is open;
  // otherwise that tap would only close it. The field's rule trims whatever is typed, so a text of
  // nothing but blanks becomes empty.
  return (
    <>
      <View style={styles.search}>
        <SearchField
          text={text}
          rule={(typed) => typed.trim()}
          maxLength={50}
          placeholder="请输入搜索内容"
          searchOn="key"
          style={styles.fill}
          crossStays
          onChangeText={setText}
          onSearch={() => ask(classificationId)}
        />
        <DebouncedTouchable style={styles.searchButton} Click={() => ask(classificationId)}>
          <Text variant="body" color="white">
            搜索
          </Text>
        </DebouncedTouchable>
      </View>
      <View style={styles.columns}>
        <ScrollView
          role="tablist"
          style={styles.categories}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {categories.map((category) => (
            <Category
              key={category.id}
              category={category}
              current={category.id === classificationId}
              onPress={() => ask(category.id)}
            />
          ))}
        </ScrollView>
        <PagedList
          list={list}
          nextPageAt={0.5}
          firstRows={16}
          canRefresh={false}
          style={styles.fill}
          empty={{ img: '', content: '该分类下未搜索到相关内容' }}
        >
          {(question) => (
            <DebouncedTouchable style={styles.question} Click={() => read(question)}>
              <Text variant="body" numberOfLines={1} style={styles.fill}>
                {question.classificationTital}
              </Text>
              <IconFont name="right_icon" size={scaleSize(6)} color={colors.textFaint} />
            </DebouncedTouchable>
          )}
        </PagedList>
      </View>
    </>
  );
}

type CategoryProps = { category: HelpCategory; current: boolean; onPress: () => void };

/**
 * Holds no state: current comes from the last search, so the highlight moves as soon as ask has
 * run, before the questions arrive. The icon is loaded from an address and has no size of its own,
 * which is why its style fixes one.
 */
function Category({ category, current, onPress }: CategoryProps) {
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={current}
      activeOpacity={0.8}
      style={[styles.category, current && styles.current]}
      onPress={onPress}
    >
      <Image source={{ uri: category.classificationIcon }} style={styles.icon} />
      <Text variant="small" color={current ? 'price' : 'text'} numberOfLines={1}>
        {clip(category.classificationName, 5, 4)}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * 'as const' keeps the values as literals; as plain strings they would not fit the style types
 * when spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * A ScrollView grows and shrinks by default, so categories turns both off to hold its width at 22
 * percent of the screen, 82.5 on one 375 wide. The questions take the rest through fill.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: {
    flexDirection: 'row',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingVertical: scaleSize(8),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  searchButton: {
    ...centred,
    width: scaleSize(58),
    borderRadius: scaleSize(16),
    backgroundColor: colors.price,
  },
  columns: { flex: 1, flexDirection: 'row' },
  categories: {
    flexGrow: 0,
    flexShrink: 0,
    width: SCREEN_WIDTH * 0.22,
    backgroundColor: colors.page,
  },
  category: { ...centred, gap: 3, height: scaleSize(66) },
  current: { backgroundColor: colors.surface },
  icon: { width: scaleSize(30), height: scaleSize(30) },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: scaleSize(44),
    marginHorizontal: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
});
