import { scene } from './light';
import { studio } from './sets';
import { alone, together } from './shots';
import { piece } from './things';
import { withPrints } from './prints';
import * as P from './packages';
import { develop } from './build-render';
import sharp from 'sharp';
const list=[
 P.bottle('water',{colour:'#BFE3F5',filled:'#CDEBFA',cap:'#2F7FD6',word:'山泉',paper:'#2F7FD6',ink:'#fff'}),
 P.bottle('soda',{colour:'#F08A1D',cap:'#fff',word:'橙汁',paper:'#FFE08A',ink:'#C4552E',art:piece('tangerine')}),
 P.bottle('sauce',{colour:'#4A2418',cap:'#C23B3B',word:'酱油',paper:'#C23B3B',ink:'#FFE7B0',serif:true}),
 P.bottle('wine',{colour:'#3A1F2E',cap:'#8C2F3C',closure:'cork',word:'干红',paper:'#F7EFE0',ink:'#6B2233',serif:true,art:piece('grapes')}),
 P.bottle('spirit',{colour:'#F7F4F0',cap:'#C23B3B',word:'高粱',paper:'#C23B3B',ink:'#FFE7B0',serif:true}),
 P.bottle('oil',{colour:'#F6C445',filled:'#F2B52E',cap:'#D9453F',closure:'handle',word:'花生油',paper:'#D9453F',ink:'#FFF3D6',art:piece('peanuts')}),
 P.bottle('lotion',{colour:'#F3C6D3',cap:'#fff',closure:'pump',word:'润肤乳',paper:'#fff',ink:'#C7657A'}),
 P.bottle('wash',{colour:'#6FB7A8',cap:'#fff',closure:'pump',word:'洗发水',paper:'#EAF7F3',ink:'#2F7A6B'}),
 P.bottle('wash',{colour:'#6FB7E8',cap:'#F2654F',closure:'spray',word:'清洁剂',paper:'#fff',ink:'#2F7FD6'}),
 P.bottle('serum',{colour:'#B97A3E',cap:'#2E2633',closure:'drop',word:'精华',paper:'#F7EFE0',ink:'#7A4A1E'}),
 P.jar('#E8A02E','#D9A441',{word:'蜂蜜',art:piece('honeybee'),ink:'#A8641E'}),
 P.jar('#B8352F','#fff',{word:'辣酱',paper:'#FFF3D6',ink:'#B8352F'},true),
 P.creamJar('#F6E3E6','#E2B7A0',{word:'面霜'}),
 P.pouch('#F2654F',{word:'薯片',art:piece('potato')}),
 P.pouch('#8A5A3A',{word:'夏威夷果',art:piece('chestnut')},true,true),
 P.sack('#F7F1E2',{word:'长粒香米',art:piece('sheaf-of-rice')}),
 P.box(150,190,70,'#3F9B57',{word:'燕麦片',art:piece('bowl-with-spoon')}),
 P.gableCarton('#2F7FD6',{word:'鲜牛奶',art:piece('cow')}),
 P.can('#D9453F',{word:'可乐'}),P.tin('#3F7A5A',{word:'龙井茶',serif:true}),
 P.cup('#F29BB0',{word:'草莓酸奶',art:piece('strawberry')}),P.tube('#4FB3C8','#fff',{word:'洗面奶'}),
 P.softPack(220,150,'#6FB7E8',{word:'抽纸',art:piece('panda')}),P.gift('#B8352F','#E8C46B',{word:'礼盒',serif:true}),
];
const cs=list.map((t,i)=>i%3===2?together(studio('#CFE3B4'),[t,t,t]):alone(studio(['#F6C7B4','#BFD6F0','#F8D98A'][i%3]),t));
const out=await Promise.all(cs.map(async(c,i)=>({input:await sharp(await develop(await withPrints(scene(600,600,c)))).resize(230).toBuffer(),left:(i%6)*236,top:Math.floor(i/6)*236})));
await sharp({create:{width:1416,height:Math.ceil(cs.length/6)*236,channels:3,background:'#eee'}}).composite(out).png().toFile('/tmp/townlab/t2.png');
