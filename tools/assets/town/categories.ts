/** The mall's categories, two levels. */
export interface Category {
  /**
   * Goods refer to it and the catalogue builds the picture's name from it, as in
   * category-fruit.webp, so it has to suit a file name.
   */
  slug: string;
  name: string;
  /**
   * Set on the first level and absent on the second; readers treat a missing list as empty.
   */
  children?: Category[];
}

/**
 * Puts the parent's slug before each ending, so fruit with local becomes fruit-local. That keeps
 * equal endings apart: kitchen-tool and clean-tool can both exist. Children keep the order in
 * which they are written, as long as no ending is a whole number, which JavaScript would move to
 * the front.
 */
const tree = (slug: string, name: string, children: Record<string, string>): Category => ({
  slug,
  name,
  children: Object.entries(children).map(([end, title]) => ({
    slug: `${slug}-${end}`,
    name: title,
  })),
});

/**
 * Renaming a slug or an ending here makes writeCatalogue throw until the goods that use it are
 * changed too.
 */
export const categories: Category[] = [
  tree('fruit', '新鲜水果', { local: '国产鲜果', import: '热带水果', berry: '浆果樱桃' }),
  tree('vegetable', '时令蔬菜', { leaf: '叶菜菌菇', root: '根茎薯芋', fruit: '茄果瓜豆' }),
  tree('meat', '肉禽蛋类', { cut: '猪牛羊肉', poultry: '鸡鸭禽肉', egg: '鲜蛋腌蛋' }),
  tree('seafood', '海鲜水产', { fish: '鲜鱼', shrimp: '虾蟹', shell: '贝类鱿鱼' }),
  tree('grain', '粮油调味', {
    rice: '米面杂粮',
    oil: '食用油',
    sauce: '调味酱料',
    dry: '南北干货',
  }),
  tree('snack', '零食糕点', {
    nut: '坚果炒货',
    biscuit: '饼干膨化',
    cake: '糕点面包',
    candy: '糖果巧克力',
  }),
  tree('instant', '方便速食', { noodle: '面条粉丝', frozen: '速冻点心', meal: '熟食罐头' }),
  tree('drink', '酒水饮料', { soft: '水与饮料', spirit: '白酒黄酒', wine: '红酒啤酒' }),
  tree('tea', '茶叶冲饮', { leaf: '茶叶', coffee: '咖啡', honey: '蜂蜜冲饮' }),
  tree('dairy', '乳品冷饮', { milk: '牛奶', yogurt: '酸奶奶酪', ice: '冰淇淋' }),
  tree('kitchen', '厨房用品', { pot: '锅具', ware: '餐具水杯', tool: '刀具厨具', box: '保鲜收纳' }),
  tree('home', '家居日用', {
    bed: '床品布艺',
    store: '收纳整理',
    light: '灯具钟表',
    furniture: '小家具',
  }),
  tree('clean', '清洁洗护', { laundry: '衣物清洁', paper: '纸品湿巾', tool: '清洁工具' }),
  tree('beauty', '美妆个护', {
    skin: '面部护肤',
    makeup: '彩妆香氛',
    hair: '洗发沐浴',
    oral: '口腔护理',
  }),
  tree('baby', '母婴玩具', { care: '喂养护理', toy: '益智玩具' }),
  tree('wear', '服饰鞋包', { men: '男装', women: '女装', shoes: '鞋靴', bag: '箱包配饰' }),
  tree('appliance', '家用电器', { kitchen: '厨房小电', life: '生活电器', large: '大家电' }),
  tree('digital', '手机数码', { phone: '手机电脑', audio: '影音设备', part: '数码配件' }),
  tree('sport', '运动户外', { ball: '球类运动', camp: '露营垂钓', ride: '骑行健身' }),
  tree('stationery', '文具图书', { pen: '书写工具', book: '图书本册', office: '美术办公' }),
  tree('pet', '宠物用品', { food: '主粮零食', use: '玩具日用' }),
  tree('flower', '鲜花绿植', { cut: '鲜花花束', pot: '绿植盆栽' }),
  tree('tool', '五金工具', { hand: '手动工具', electric: '电工照明', car: '汽车用品' }),
];
