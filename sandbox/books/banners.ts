/*
 * Gives a town its starting set of banners, each a picture tied by a number to the place that
 * shows it. The town's list begins as the empty array from emptyBanners, and seedBanners appends
 * to it, so seeding should happen once: a second run would double the set.
 */
import type { BannerConfig } from '@/api/common/pictures';
import type { Town } from '@/sandbox/town';

export const bannerPlace = {
  home: 0,
  cloud: 2,
  serviceCarousel: 3,
  serviceTop: 10,
  parcels: 11,
  freight: 12,
  errands: 13,
  renting: 14,
} as const;

type Banner = {
  place: (typeof bannerPlace)[keyof typeof bannerPlace];
  /** A file of `sandbox/pictures/`. */
  photo: string;
  /** Where a tap leads; only Home's banners lead anywhere. */
  config?: BannerConfig;
};

/**
 * A function rather than a shared constant, so that each call gets an array of its own for
 * seedBanners to push into.
 */
export const emptyBanners = () => ({ banners: [] as Banner[] });

export function seedBanners(town: Town) {
  const home = (photo: string, config?: BannerConfig) => ({
    place: bannerPlace.home,
    photo,
    config,
  });
  town.banners.push(
    home('banner-01.webp', { isCheck: 0, Check: 'ShoppingActivities' }),
    home('banner-12.webp', { isCheck: 1, Check: 'ServiceStationEnter' }),
    home('banner-11.webp', { isCheck: 0, Check: 'SupplierRecruitment', number: '4008123456' }),
    home('banner-13.webp', { isCheck: 1, Check: 'RecruitmentOperationsPage' }),
    home('banner-10.webp'),
    { place: bannerPlace.parcels, photo: 'banner-parcels.webp' },
    { place: bannerPlace.freight, photo: 'banner-freight.webp' },
    { place: bannerPlace.errands, photo: 'banner-errands.webp' },
    { place: bannerPlace.cloud, photo: 'banner-cloud-1.webp' },
    { place: bannerPlace.cloud, photo: 'banner-cloud-2.webp' },
    { place: bannerPlace.serviceCarousel, photo: 'banner-03.webp' },
    { place: bannerPlace.serviceCarousel, photo: 'banner-06.webp' },
    { place: bannerPlace.serviceTop, photo: 'banner-service.webp' },
  );
}
