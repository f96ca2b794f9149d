/*
 * Decides where a press on a banner or on a service of the grid leads. Some targets open at once,
 * while others first clear stored choices or fetch what their page needs, and stay closed if a
 * needed reply fails. Banner pictures serve both sides: the home carousel lists them, and the
 * issuing pages show the first one of their own place.
 */
import type { Banner, BannerConfig } from '@/api/common/pictures';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ensureDeviceId } from '@/core/net/signIn';
import { dropAddressChoices } from '@/core/storage/addressRecords';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { enterAgency, enterStation } from '@/widgets/roles/enterRole';

export const bannerPlaces = { home: 0, freight: 12, errands: 13 };

export const getBannerPictures = (locationNumber: number) =>
  HttpClient.get('bannerPicture/getBannerPictures', { ascription: 0, locationNumber });

/**
 * Text that isn't JSON ends in the catch, and a JSON `null` spreads to an empty object, so the
 * caller can always destructure the result.
 */
function configOf({ bannerConfig = '' }: Banner): Partial<BannerConfig> {
  try {
    return { ...JSON.parse(bannerConfig) };
  } catch {
    return {};
  }
}

export async function toRoute(nav: Nav, banner: Banner) {
  const { isCheck, Check, number = '' } = configOf(banner);
  if (!Check) return;
  // The flag may arrive as a number or as text, hence `String`. With 0, `Check` is itself the name
  // of the page; otherwise just the two names below are known, and others do nothing.
  if (String(isCheck) === '0') nav.openByName(Check, { number });
  else if (Check === 'ServiceStationEnter') await enterStation(nav);
  else if (Check === 'RecruitmentOperationsPage') await enterAgency(nav);
}

/** What an issuing screen needs before it opens; nothing where the banners didn't come. */
async function prepareIssuing(place: number) {
  await ensureDeviceId();
  const reply = await getBannerPictures(place);
  if (reply.state !== 200) return undefined;
  // A good reply without banners still gives an object, so the page opens, only without a picture.
  return { bannerPicture: reply.data.bannerPicturesDtoList?.[0]?.bannerPictureUrl };
}

/**
 * The stored choices are deleted before the page opens, so it can't pick them up. A failed reply
 * for the types ends the opening before the banner is asked for.
 */
async function enterFreight(nav: Nav) {
  await Promise.all(['cargoType', 'extra'].map(DeviceStorage.delete));
  const types = await HttpClient.get('vehicle/type/allVehicleTypeInfo', {});
  if (types.state !== 200) return;
  const top = await prepareIssuing(bannerPlaces.freight);
  if (top) nav.open('IssueOrderPage', { data: types.data, ...top });
}

async function enterErrands(nav: Nav) {
  await DeviceStorage.delete('GoodsType');
  const top = await prepareIssuing(bannerPlaces.errands);
  if (top) nav.open('IssueErrandOrderPage', { data: '', ...top });
}

/** Opens a business of the grid, without what an earlier visit has left behind. */
export async function enterService(nav: Nav, id: string) {
  // Awaited first, so that the old addresses are gone before any of the pages can read them.
  await dropAddressChoices();
  if (id === '01') nav.open('serviceHomePage');
  else if (id === '02') nav.open('ExpressagePage');
  else if (id === '03') await enterFreight(nav);
  else if (id === '04') nav.open('RentingHomePage');
  else await enterErrands(nav);
}
