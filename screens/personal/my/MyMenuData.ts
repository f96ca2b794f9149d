/**
 * The tiles of My's second menu, in order. One without a routerPath makes My place a call; as
 * const keeps the paths literal, so they can be checked as route names.
 */
export const otherData = [
  { id: '01', name: '会员中心', img: 'my_icon_huiyuan', routerPath: 'GradeCentre' },
  { id: '02', name: '积分明细', img: 'my_icon_jifen', routerPath: 'IntegralDetails' },
  { id: '03', name: '我的收藏', img: 'my_icon_shoucang', routerPath: 'MyCollectPage' },
  { id: '04', name: '我的客服', img: 'my_icon_kefu', routerPath: undefined },
  { id: '05', name: '关于我们', img: 'my_icon_about', routerPath: 'AboutUsPage' },
] as const;
