/** What the platform has told everybody, the oldest first; each has a page of its name. */
export const announcements = [
  {
    name: 'announcement-pets',
    photo: 'banner-09.webp',
    title: '毛孩子专场开张啦',
    outline: '猫粮、狗粮和日常用品已上架商城，大袋也不用自己扛。',
    sections: [
      ['有哪些商品', '主粮、零食、猫砂和玩具都可以在商城的宠物分类里找到，品种会陆续增加。'],
      ['怎么送到家', '带“送货上门”标识的商品由服务站配送员送到家门口，其余商品可到站自提。'],
    ],
  },
  {
    name: 'announcement-appliances',
    photo: 'banner-02.webp',
    title: '家电焕新周：选购与售后须知',
    outline: '收货时请当面验机，保留包装七天，退换更省心。',
    sections: [
      ['当面验收', '请在签收前检查外观和配件，发现破损可以直接拒收，并拍照留存。'],
      [
        '申请售后',
        '在订单详情中点击“申请售后”，选择退货或换货并上传照片，处理进度会通过订单消息通知您。',
      ],
    ],
  },
  {
    name: 'announcement-pick-up',
    photo: 'banner-03.webp',
    title: '站里自提日：下楼取货，顺手带点菜',
    outline: '下单时选择附近的服务站，取快递的时候把买的东西一起带回家。',
    sections: [
      ['如何自提', '确认订单时选择服务站，商品到站后会收到订单消息，在营业时间内到站领取即可。'],
      ['生鲜保管', '生鲜商品请在到站当天取走。来不及时，可以在聊天中请服务站代为冷藏。'],
      ['安全提醒', '平台和服务站不会向您索要密码或验证码，也不会要求私下转账。'],
    ],
  },
  {
    name: 'announcement-fruit',
    photo: 'banner-01.webp',
    title: '鲜果上新季，坏单包赔',
    outline: '当季水果清晨采摘、当天到站。收到坏果，凭照片按比例赔付。',
    sections: [
      ['适用范围', '商品页标有“坏单包赔”的水果均可申请，不限金额。'],
      ['申请时限', '请在签收后24小时内提交售后申请，并上传能看清坏果数量的照片。'],
    ],
  },
  {
    name: 'announcement-camping',
    photo: 'banner-08.webp',
    title: '周末去露营，来云秀晒一晒',
    outline: '分享你的营地和装备，让更多邻居发现好去处。',
    sections: [
      ['怎么参加', '在云秀发布带照片的动态，记得添加地点，方便大家找到。'],
      ['文明露营', '请在允许露营的区域搭建帐篷，不使用明火，离开时带走垃圾。'],
    ],
  },
] as const;
