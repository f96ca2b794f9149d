/*
 * Renders every listed model alone in a small studio and joins the results into one contact sheet
 * for comparing them by eye. Each model passes through scene, prints and rendering before it is
 * shrunk and given its place in the grid.
 */
import { scene } from './light';
import { studio } from './sets';
import { alone } from './shots';
import { piece } from './things';
import { withPrints } from './prints';
import * as D from './devices';import * as H from './house';
import { develop } from './build-render';
import sharp from 'sharp';
/**
 * The order here is the order on the sheet, row by row. Models with variants, such as the shirt,
 * are listed once per variant.
 */
const list=[D.riceCooker('#F2E9DC'),D.kettle('#8FC7B5'),D.fan('#6FB7E8'),D.washer(),D.fridge('#8A97AC'),D.microwave('#F2F0EC'),D.airFryer('#5C8A7A'),D.hairDryer('#E27E98'),D.vacuum('#7A66B8'),D.airCon(),D.deskLamp('#F2654F'),D.humidifier('#F7D6DC'),D.blender('#F2C14E'),D.iron('#5FB6E8'),D.induction(),D.oven('#E9E2D5'),D.airPurifier(),D.robotVacuum(),D.phone('#7FA8D8',['#6FB7E8','#8A6CF0']),D.tablet(['#F7B0C4','#8A6CF0']),D.earbuds('#F4F4F8'),D.powerBank('#4A5068'),D.charger(),D.speaker('#E8836B'),D.router(),D.usbStick('#D9453F'),D.phoneCase('#F7C6D0',piece('panda')),D.socket(),D.drill('#F2B52E'),D.tapeMeasure('#F07D2C'),
H.wok('#4A4E5C'),H.soupPot('#E8836B'),H.cuttingBoard(),H.bowls('#3F6FB6'),H.plates('#3F6FB6'),H.mug('#F2C14E','早安'),H.flask('#3F7A6B'),H.foodBoxes('#5FB6A8'),H.towels('#F7C6D0','#BFE0D2','#F8D98A'),H.bedding('#A9C7E2','#F3D9C4'),H.pillow('#CFE3C0'),H.storageBox('#7FA8D8'),H.hangers(),H.mop('#5FB6E8'),H.bin('#8FB0A4'),H.basin('#F29BB0'),H.slippers('#E8A06B'),H.rug('#D9785C','#FBEFD9'),H.sofa('#7FA88B'),H.cabinet('#E3C39A'),H.bookshelf('#C69A6B'),H.blocks(),H.dumbbells('#4A5068'),H.yogaMat('#B08BE0'),H.sleepingBag('#3F8FB6'),H.tyre(),H.paintBucket('#5FB6E8'),H.petBed('#D9A06B',piece('cat')),H.catTree(),H.trousers('#4A5F82'),H.shirt('#A9C7E2'),H.shirt('#E8836B','hoodie'),H.shirt('#3F5B82','down'),H.skirt('#C98BA8'),H.dragonFruit(),H.litchi(),H.wholeMelon(),H.pumpkin(),H.cabbage(),H.radish(),H.lotusRoot(),H.tofu()];
/**
 * Five backdrops take turns. With nine columns, the cell below is nine further on, which is 4
 * modulo 5, so neighbours beside and below each other differ in colour.
 */
const cs=list.map((t,i)=>alone(studio(['#F6C7B4','#BFD6F0','#F8D98A','#CFE3B4','#D9CDF0'][i%5]),t));
/**
 * Cells are 174 apart and pictures 170 wide, which leaves a gap of 4. Index 10 lands at left 174,
 * top 174. All renders are started together, and a single failure rejects the whole batch, so no
 * sheet is written.
 */
const W=9;const out=await Promise.all(cs.map(async(c,i)=>({input:await sharp(await develop(await withPrints(scene(600,600,c)))).resize(170).toBuffer(),left:(i%W)*174,top:Math.floor(i/W)*174})));
// The height is rounded up to whole rows, so a last row that is not full still fits. The target
// folder must already exist, because sharp does not create it.
await sharp({create:{width:W*174,height:Math.ceil(cs.length/W)*174,channels:3,background:'#eee'}}).composite(out).png().toFile('/tmp/townlab/t3.png');
