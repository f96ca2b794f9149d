/*
 * Draws the icon tiles for businesses, their tools, shortcuts and personal entries. Four small
 * builders fix the look of each family, its size, ground and way of colouring, and an entry mostly
 * just picks an accent and a symbol or drawing. A tool goes through the business builder, so a
 * change to that tile alters both families. Changing a builder restyles its whole family at once.
 */
import {
  circle,
  clip,
  draw,
  ellipse,
  glow,
  glyph,
  gradient,
  paper,
  rect,
  star,
  tones,
  type Content,
  type Tone,
} from './kit';
import { coin, coloured, house, parcel, scooter, shop, van, white } from './parts';

/**
 * The accent is what tells apart tiles with the same symbol: the handbag appears on red for goods
 * and on station for a notice.
 */
const { agent, errand, freight, red, renting, station, violet } = tones;

/** A business: a white drawing on a tile of its accent. */
const business = (accent: Tone, content: Content) =>
  draw(48, 48, [
    rect(0, 0, 48, 48, glow(accent), 16),
    clip(rect(0, 0, 48, 48, paper, 16), ellipse(10, 4, 34, 24, paper, { 'fill-opacity': '.12' })),
    content,
  ]);

/** A tool of a business: a white symbol on the same tile. */
const tool = (accent: Tone, symbol: string) =>
  business(accent, glyph(symbol, 24, 24, 31, gradient(60, paper, paper, accent.soft)));

/** A way to somewhere: a drawing in the accent's colours on a pale disc. */
const shortcut = (accent: Tone, content: Content) =>
  draw(48, 48, [circle(24, 24, 24, accent.pale), content]);

/** A state or a personal thing: line and wash. */
const plain = (accent: Tone, symbol: string) =>
  draw(36, 36, glyph(symbol, 18, 18, 34, accent.base, 'duotone'));

/**
 * Built once and shared, so that a business has the same picture under its home_ and my_ names.
 * Drawings are centred by hand: x is half of what the third argument leaves of 48, for the van (48
 * - 34) / 2 = 7. Change both together, or the drawing slides sideways.
 */
const roles = {
  station: business(station, shop(8.5, 11, 31, white(station))),
  renting: business(renting, house(8.5, 9.5, 31, white(renting))),
  freight: business(freight, van(7, 13, 34, white(freight))),
  parcel: business(agent, parcel(9, 8.5, 30, white(agent))),
  errand: business(errand, scooter(7.5, 10.5, 33, white(errand))),
};

/**
 * Symbols are passed as plain strings, so the type check does not catch a misspelt name. Plain
 * icons are drawn at 34 on a field of 36, and the coin has radius 11 on 24, which leaves 1 free on
 * each side in both cases.
 */
export const tiles = {
  home_icon_fuwuzhan: roles.station,
  home_icon_zufang: roles.renting,
  home_icon_peisong: roles.freight,
  home_icon_kuaidi: roles.parcel,
  home_icon_paotui: roles.errand,

  home_icon_kuaidi1: shortcut(
    agent,
    parcel(11, 10, 26, { ...coloured(agent), body: agent.base }, agent.mid),
  ),
  home_icon_zufang1: shortcut(renting, house(10, 11, 28, coloured(renting), renting.deep)),
  home_icon_xiaoxi1: shortcut(errand, glyph('chat-circle-dots', 24, 24, 31, glow(errand))),
  home_icon_life: shortcut(red, glyph('coffee', 24, 23.5, 31, glow(red))),

  icon_fw_sy_kuaidi: tool(agent, 'package'),
  icon_fw_sy_zufang: tool(renting, 'house-line'),
  icon_fw_sy_dianpu: tool(station, 'storefront'),
  icon_fw_sy_goods: tool(red, 'handbag'),
  icon_fw_sy_panku: tool(freight, 'clipboard-text'),
  icon_fw_sy_notice: tool(errand, 'chat-circle-dots'),
  icon_fw_sy_data: tool(violet, 'chart-bar'),
  icon_fw_sy_hezuo: tool(agent, 'handshake'),
  icon_fw_sy_life: tool(renting, 'coffee'),
  icon_fw_sy_sms: tool(freight, 'envelope-simple'),
  icon_fw_sy_staff: tool(station, 'users'),

  icon_fw_wo_dai_fu: plain(station, 'wallet'),
  icon_fw_wo_dai_fa: plain(station, 'package'),
  icon_fw_wo_dai_shou: plain(station, 'truck'),
  icon_fw_wo_dai_ping: plain(station, 'chat-centered-text'),
  icon_fw_wo_dai_shouhou: plain(station, 'arrow-circle-left'),
  icon_fw_wo_qitai_shou: plain(agent, 'star'),
  icon_fw_wo_qitai_dai: plain(errand, 'envelope-simple-open'),
  icon_fw_wo_qitai_shang: plain(renting, 'factory'),
  icon_fw_wo_qitai_quan: plain(red, 'ticket'),

  my_icon_fuwu: roles.station,
  my_icon_zuf: roles.renting,
  my_icon_paot: roles.errand,
  my_icon_kuais: roles.freight,
  my_icon_dail: tool(agent, 'map-trifold'),
  my_icon_jingjr: tool(violet, 'briefcase'),

  my_icon_jibi: draw(24, 24, [coin(12, 12, 11), star(12, 12, 4.4, paper)]),
  my_icon_huiyuan: plain(agent, 'crown-simple'),
  my_icon_jifen: plain(red, 'coins'),
  my_icon_shoucang: plain(errand, 'star'),
  my_icon_kefu: plain(renting, 'headset'),
  my_icon_about: plain(violet, 'info'),

  icon_fw_notice_googs: tool(station, 'handbag'),
  icon_fw_notice_dingdan: tool(agent, 'receipt'),
  icon_fw_notice_xitong: tool(errand, 'bell-ringing'),

  icon_fanli: tool(red, 'hand-coins'),
  icon_shouhou: tool(agent, 'headset'),
};
