type Clause = readonly [heading: string, text: string];

type Agreement = {
  /** The `agreementType` under which the app asks for it; those of one type stand in order. */
  type: number;
  /** Its page's name. */
  name: string;
  title: string;
  clauses: readonly Clause[];
};

const account: Clause = [
  '账号与安全',
  '您可以使用手机号码或邮箱地址注册账号，并应妥善保管登录密码和支付密码。账号仅限本人使用，不得转借、出租或出售。发现账号被他人使用时，请立即修改密码并联系客服。',
];
const conduct: Clause = [
  '行为规范',
  '您发布的文字、图片和商品信息应当真实、合法，不得侵犯他人权益，不得发布违禁、欺诈或低俗内容。对违反约定的内容，平台有权删除，并视情节限制账号功能。',
];
const disputes: Clause = [
  '争议解决',
  '因本协议产生的争议，双方应先友好协商；协商不成的，可向平台所在地有管辖权的人民法院提起诉讼。',
];
const collection: Clause = [
  '我们收集的信息',
  '为了向您提供服务，我们会收集您的账号信息、收货地址、订单记录和设备信息。位置、相机、相册和通讯录仅在您使用相应功能并授权后才会访问，您可以随时在系统设置中关闭授权。',
];
const sharing: Clause = [
  '信息的使用与共享',
  '我们只在完成交易所必需的范围内向商家、服务站、骑手和司机提供您的联系方式。未经您的授权，我们不会向其他第三方提供您的个人信息。',
];
const rights: Clause = [
  '您的权利',
  '您可以查阅、更正或删除您的个人信息，也可以注销账号。注销后，除法律法规要求保留的交易记录外，我们会删除或匿名化处理您的信息。',
];
const settlement: Clause = [
  '费用与结算',
  '订单完成后，收入在扣除平台服务费后计入您的钱包，可按规则提现。服务费标准以申请时页面公示的为准，如有调整，平台会提前七日通知。',
];

export const agreements: readonly Agreement[] = [
  {
    type: 0,
    name: 'platform',
    title: 'Tavimo平台协议',
    clauses: [
      [
        '服务内容',
        'Tavimo为您提供本地生活服务，包括商城购物、服务站自提、快递收发、房屋租赁、货运搬家和跑腿代办。具体服务由平台上的商家、服务站和服务人员提供。',
      ],
      account,
      [
        '下单与支付',
        '提交订单前，请核对商品、数量、金额和收货地址。订单支付成功后合同成立。未支付的订单超过时限将自动取消，库存同时释放。',
      ],
      ['退款与售后', '您可以在订单详情中申请退款或售后。商家同意后，款项退回您的钱包。'],
      conduct,
      disputes,
    ],
  },
  {
    type: 0,
    name: 'privacy',
    title: 'Tavimo平台隐私协议',
    clauses: [collection, sharing, rights],
  },
  {
    type: 2,
    name: 'freight',
    title: '货运用户协议',
    clauses: [
      [
        '叫车与装卸',
        '请如实填写货物种类、重量和起止地点。禁止托运易燃、易爆等危险物品。装卸时请当面清点货物，贵重物品请提前声明。',
      ],
      [
        '费用',
        '运费按车型、里程和附加服务计算，下单前会显示预估金额。等候超时、过路费和停车费按实际发生结算。',
      ],
      disputes,
    ],
  },
  {
    type: 3,
    name: 'service',
    title: 'Tavimo用户服务协议',
    clauses: [
      [
        '适用范围',
        '本协议适用于您在Tavimo使用的购物、快递、租房、跑腿和货运等全部服务。各项服务另有约定的，从其约定。',
      ],
      account,
      [
        '找房与签约',
        '房源信息由房东发布，签约前请实地看房，并核对房东身份和房屋权属。请勿在看房前支付定金。',
      ],
      [
        '租金与押金',
        '租金、押金和付款周期以双方签订的合同为准。退租时，房东应在验房后按合同约定退还押金。',
      ],
      conduct,
      disputes,
    ],
  },
  {
    type: 3,
    name: 'service-privacy',
    title: 'Tavimo隐私政策',
    clauses: [
      ['身份信息', '签订租赁合同需要核验您的姓名和身份证号码，这些信息只用于签约和备案。'],
      collection,
      sharing,
      rights,
    ],
  },
  {
    type: 4,
    name: 'enterprise',
    title: 'Tavi拉货企业合作协议',
    clauses: [
      [
        '企业认证',
        '申请企业应提供真实有效的营业执照和经办人信息。认证通过后，管理员可以添加员工并分配用车额度。',
      ],
      ['对公结算', '企业订单从企业账户扣款，平台按月提供账单，并可开具增值税发票。'],
      disputes,
    ],
  },
  {
    type: 5,
    name: 'driver',
    title: '司机合作协议',
    clauses: [
      [
        '准入条件',
        '司机应持有与车型相符的驾驶证，车辆应按期年检并投保交强险。证件到期前请及时更新。',
      ],
      [
        '接单规范',
        '接单后应按时到达装货地点，文明服务，不得私自加价。无故取消订单会影响后续派单。',
      ],
      settlement,
      disputes,
    ],
  },
  {
    type: 5,
    name: 'driver-privacy',
    title: '司机隐私协议',
    clauses: [
      ['行程信息', '接单期间，我们会持续获取您的位置，用于派单、导航和向客户展示行程。'],
      collection,
      rights,
    ],
  },
  {
    type: 6,
    name: 'errand',
    title: 'Tavi跑腿骑手合作协议',
    clauses: [
      ['配送要求', '骑手应佩戴头盔，遵守交通规则，在承诺时间内送达，并凭收货码完成交付。'],
      settlement,
      disputes,
    ],
  },
  {
    type: 8,
    name: 'cloud-shop',
    title: 'Tavimo云店合作协议',
    clauses: [
      ['开店条件', '云店由通过实名认证的用户开设，可以从平台商品库选品销售，无需自备库存。'],
      settlement,
      conduct,
      disputes,
    ],
  },
  {
    type: 8,
    name: 'cloud-show',
    title: 'Tavi云秀用户协议',
    clauses: [conduct, account, disputes],
  },
  {
    type: 9,
    name: 'cancellation',
    title: '用户注销协议',
    clauses: [
      [
        '注销条件',
        '申请注销前，请确认没有进行中的订单、未提现的余额和未了结的纠纷。提供服务的账号应先结束合作。',
      ],
      [
        '注销后果',
        '注销后账号无法恢复，优惠券、积分和会员权益全部作废，历史订单也不能再查看。同一手机号码可以重新注册为新账号。',
      ],
    ],
  },
];
