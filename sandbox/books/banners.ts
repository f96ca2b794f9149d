import type { BannerConfig } from '@/api/pictures';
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

export type Banner = {
  place: (typeof bannerPlace)[keyof typeof bannerPlace];
  /** A file of `sandbox/pictures/`. */
  photo: string;
  /** Where a tap leads; only Home's banners lead anywhere. */
  config?: BannerConfig;
};

export const emptyBanners = () => ({ banners: [] as Banner[] });

export function seedBanners(town: Town) {
  town.banners.push(
    { place: bannerPlace.home, photo: 'banner-01.webp' },
    { place: bannerPlace.home, photo: 'banner-02.webp' },
    { place: bannerPlace.cloud, photo: 'banner-cloud-1.webp' },
    { place: bannerPlace.cloud, photo: 'banner-cloud-2.webp' },
    { place: bannerPlace.serviceCarousel, photo: 'banner-01.webp' },
    { place: bannerPlace.serviceCarousel, photo: 'banner-06.webp' },
    { place: bannerPlace.parcels, photo: 'station-01.webp' },
    { place: bannerPlace.serviceTop, photo: 'banner-03.webp' },
  );
}
