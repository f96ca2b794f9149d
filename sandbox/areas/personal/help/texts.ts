/**
 * Holds the service phone number and the texts of two information pages, each made of a title and
 * pairs of heading and body. The number comes first because the company text inserts it as the
 * module loads.
 */
export const servicePhone = '400-000-0571';

export const companyIntroduction = {
  name: 'company',
  title: '把日子过在家门口',
  edge: 16,
  sections: [
    ['我们是谁', 'Tavimo是一家本地生活服务平台。我们和社区里的服务站一起，把购物、快递、租房、跑腿和货运放进同一个应用。'],
    ['服务站', '每个服务站都由住在附近的店长经营：代收快递，备好日常所需，也把邻里的消息聚到生活圈里。'],
    ['合作伙伴', '房东、骑手、司机、县级代理和物流经纪人都可以在“我的角色”中申请加入，收入实时计入钱包。'],
    ['联系我们', `客服电话 ${servicePhone}，每天9:00至21:00。也欢迎通过“意见反馈”告诉我们哪里还能做得更好。`],
  ],
} as const; // prettier-ignore

export const memberStrategy = {
  name: 'member-strategy',
  title: '会员成长攻略',
  sections: [
    ['会员等级', '会员分为V1至V7七个等级，每累计100点Kelvo值升一级。Kelvo值不会过期，也不会因消费而减少。'],
    ['每日签到', '连续签到第几天就得几点Kelvo值，第七天起每天7点。漏签一天，连续天数从头算起。'],
    ['积分', '积分与Kelvo值分开计算：确认收货后获得，下单时可以抵扣货款，每一笔都能在“积分明细”里查到。'],
  ],
} as const; // prettier-ignore
