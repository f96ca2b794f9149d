/*
 * Turns the form a landlord sends into a Listing, or refuses it with a message. readListing has
 * checkTerms test the terms, then reduces the facilities to known ones, and resolves station,
 * address, manager and photos while it builds the result. Pictures are therefore kept only for a
 * form whose terms and facilities have passed.
 */
import type { ListingBody, ManagerBody } from '@/api/renting/houseLetting';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { centsOf } from '@/sandbox/books/money';
import { keepPicture } from '@/sandbox/books/pictures';
import { addressOf } from '@/sandbox/books/places/regions';
import { findStation } from '@/sandbox/books/places/stations';
import { refuse } from '@/sandbox/server/call';
import { isPhone } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';
import type { Listing } from './houses';
import { decorations, facilities, nameOf, payTypes, rentTerms } from './options';

/**
 * Both bounds are included; a fraction or NaN fails whatever the bounds are.
 */
const within = (number: number, least: number, most: number) =>
  Number.isInteger(number) && least <= number && number <= most;

function checkTerms(body: ListingBody) {
  const rooms = [body.roomNum, body.parlaurNum, body.bathroomNum];
  // All conditions are worked out before the loop, and the first false one in this order supplies
  // the message. Spreading a text counts code points, so an emoji outside the basic plane counts
  // once, not twice. Rooms of 0, 0 and 0 are each in range but fail together, and floor 7 of 6
  // fails because totalFloor bounds houseFloor.
  const faults: [sound: boolean, message: string][] = [
    [within([...body.houseTittle].length, 6, 20), '房源标题应为6到20个字'],
    [within([...body.houseComment].length, 30, 100), '房源介绍应为30到100个字'],
    [!!body.housePosition && !!body.houseAddress, '请填写小区名称和房号'],
    [!!body.houseAddressInfoVo.detailAddress, '请填写详细地址'],
    [within(body.housePictureVoList.length, 1, 4), '请上传1到4张房源图片'],
    [within(body.rentType, 1, 2), '请选择整租或合租'],
    [rooms.every((count) => within(count, 0, 4)) && rooms.some(Boolean), '房型不正确'],
    [within(body.totalFloor, 1, 50) && within(body.houseFloor, 1, body.totalFloor), '楼层不正确'],
    [centsOf(body.houseArea) > 0, '房屋面积不正确'],
    [centsOf(body.houseRent) > 0, '月租金不正确'],
    [!!nameOf(decorations, body.houseDeco), '装修程度不正确'],
    [!!nameOf(rentTerms, body.renttimeId), '租期不正确'],
    [!!nameOf(payTypes, body.payId), '付款方式不正确'],
  ];
  for (const [sound, message] of faults) if (!sound) refuse(400, message);
  refuseSensitive(body.houseTittle + body.houseComment);
}

function managerOf(town: Town, sent: ManagerBody): Listing['manager'] {
  const { landlordName, landlordPhone } = sent;
  if (!landlordName || !isPhone(landlordPhone)) refuse(400, '房主姓名或联系方式不正确');
  const owner = {
    manageType: 0,
    landlordName,
    landlordPhone,
    frontIdcardUrl: keepPicture(town, sent.frontIdcard),
    backIdcardUrl: keepPicture(town, sent.backIdcard),
    ownershipProveUrl: keepPicture(town, sent.ownershipProve),
  };
  // Any type other than 1 is stored as 0, the owner's own letting.
  if (sent.manageType !== 1) return owner;
  if (!('agentName' in sent) || !sent.agentName || !isPhone(sent.agentPhone)) {
    refuse(400, '代理人姓名或联系方式不正确');
  }
  // The spread comes first so that manageType 1 replaces the owner's 0.
  return {
    ...owner,
    manageType: 1,
    agentName: sent.agentName,
    agentPhone: sent.agentPhone,
    delegationPictureUrl: keepPicture(town, sent.delegationPicture),
  };
}

/** What the wizard sent, checked, with its pictures kept. */
export function readListing(town: Town, body: ListingBody): Listing {
  checkTerms(body);
  // Starting from the known facilities gives their order and drops duplicates and unknown ids: 3,
  // 1, 3, 99 becomes 1, 3.
  const deviceIds = facilities
    .map(({ deviceId }) => deviceId)
    .filter((id) => body.houseDeviceInfoVoList.some(({ deviceId }) => deviceId === id));
  if (!deviceIds.length) refuse(400, '房源设施不能为空');
  // The sort puts the main photo first and is stable, so isMain values 0, 1, 0 give the second,
  // first and third picture.
  return {
    houseTittle: body.houseTittle,
    houseComment: body.houseComment,
    housePosition: body.housePosition,
    houseAddress: body.houseAddress,
    rentType: body.rentType,
    roomNum: body.roomNum,
    parlaurNum: body.parlaurNum,
    bathroomNum: body.bathroomNum,
    houseFloor: body.houseFloor,
    totalFloor: body.totalFloor,
    houseArea: Number(body.houseArea),
    houseRent: Number(body.houseRent),
    houseDeco: body.houseDeco,
    renttimeId: body.renttimeId,
    payId: body.payId,
    serviceId: findStation(town, body.serviceId).id,
    address: addressOf(body.houseAddressInfoVo),
    deviceIds,
    manager: managerOf(town, body.houseManageInfoVo),
    photos: body.housePictureVoList
      .toSorted((a, b) => b.isMain - a.isMain)
      .map(({ pictureId }) => keepPicture(town, pictureId)),
  };
}
