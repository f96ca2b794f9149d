export const noKeyword = '请输入搜索关键字哦～';

/** What a list shows in place of results. */
export const nothingFound = {
  img: 'img_no_result',
  content: '暂无搜索项，换一个试一试...',
} as const;
