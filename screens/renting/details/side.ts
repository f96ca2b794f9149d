import type { HouseRecord } from '@/api/renting/houses';

/** What the details hand to the side that looks at them. */
export type SideProps = {
  house: HouseRecord;
  reload: () => Promise<void>;
  change: (house: HouseRecord) => void;
  back: () => void;
};
