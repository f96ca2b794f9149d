/*
 * Checks which of several alternative fields `reviewFields` takes, and which parts of a review
 * `ReviewCard` shows for each source.
 */
import { render, screen } from '@testing-library/react-native';

import { ReviewCard } from './ReviewCard';
import { reviewFields } from './reviewFields';

// An empty name gives way to the next one, but a `starLevel` of 0 stands against a score of 10,
// and an empty picture list stands against `img`.
test.each([
  [
    { buyerNickName: '', userName: '小鹿', commentLevel: 8, score: 2, commentTime: '昨天' },
    { name: '小鹿', stars: 8, time: '昨天' },
  ],
  [
    { starLevel: 0, score: 10, agreeNumber: 0, commentAgreeNumber: 5, commentNum: '3' },
    { stars: 0, likes: 0, replies: 3 },
  ],
  [
    { commentPictureUrlList: [], img: ['a'], content: '好', standard: '大号' },
    { pictures: [], text: '好', specification: '大号' },
  ],
  [{}, { name: '', stars: 0, pictures: [], likes: 0 }],
])('%j is read as %j', (item, expected) => {
  expect(reviewFields(item)).toMatchObject(expected);
});

const review = {
  buyerNickName: '小鹿',
  buyProductAttribute: '5斤装',
  serviceTimeDesc: '30分钟',
  newestReply: '谢谢',
  appendCommentSimpleDtoList: [{ createTimeStr: '8', commentDetail: '还是好吃' }],
};
/**
 * The filter below keeps this order, so the expected lists must follow it.
 */
const parts = ['8天后追评', '规格：5斤装', '店家回复：谢谢', '30分钟送达'];

test.each([
  ['A_E', parts.slice(0, 3)],
  ['P_D', parts.slice(0, 2)],
  ['serviceStation', [parts[0], parts[3]]],
] as const)('source %s shows %s', (source, expected) => {
  render(<ReviewCard item={review} source={source} />);
  expect(parts.filter((part) => screen.queryByText(part))).toEqual(expected);
});
