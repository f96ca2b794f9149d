/*
 * Joins the state of the filter tabs to the panels that let the user choose. A choice made in a
 * panel passes through one of the handlers here, which turns it down or closes what is open and
 * hands the choice to the caller. The filters themselves stay with the caller and come back as
 * props.
 */
import { scaleSize } from '@/core/look/ScreenScale';
import { DropDownMaskView } from '@/widgets/kit/overlays/DropDownMaskView';
import { SideDrawerView } from '@/widgets/kit/overlays/SideDrawerView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ChoiceRow, rowHeight } from './ChoiceRow';
import { rentFault, type Filters, type Place, type Rent } from './filters';
import { HouseMoreFiltersPanel, uncovered } from './HouseMoreFiltersPanel';
import { PlacePanel } from './PlacePanel';
import { RentPanel, typedRentHeight } from './RentPanel';
import type { FilterTabs } from './useFilterTabs';

type Props = {
  tabs: FilterTabs;
  filters: Filters;
  /** Where the bar ends. */
  top: number;
  /** A typed range must rise. */
  comparesRents?: boolean;
  /**
   * Apart from change, so that the caller can treat a new place differently from the other
   * filters.
   */
  onPlace: (place: Place) => void;
  /** For all other choices. */
  change: (chosen: Partial<Filters>) => void;
};

/**
 * The place panel has a fixed height, also used while nothing is down. The others grow with their
 * rungs: five rent types need 5 * rowHeight + 6, and five rents need room for the typed range
 * instead of the 6.
 */
function heightOf(dropDown: FilterTabs['dropDown']) {
  if (!dropDown || dropDown.tab === 'place') return scaleSize(350);
  return dropDown.rungs.length * rowHeight + (dropDown.tab === 'houseRent' ? typedRentHeight : 6);
}

/** What drops down from the filter bar, and the drawer of its last tab. */
export function FilterPanels({
  tabs,
  filters,
  top,
  comparesRents = false,
  onPlace,
  change,
}: Props) {
  const { dropDown, close } = tabs;
  // Passes on just the filter that was touched, so the caller has to merge it into the rest.
  const choose = (chosen: Partial<Filters>) => {
    close();
    change(chosen);
  };
  const choosePlace = (place: Place) => {
    // Pressing the distance already chosen does nothing and leaves the panel open. The first test
    // matters: two places without a distance could otherwise count as equal, and a new district
    // would be lost.
    if (place.nearby && place.nearby === filters.nearby) return;
    close();
    onPlace(place);
  };
  const chooseRent = (rent: Rent) => {
    // A fault is shown as a toast and the panel stays open, so the typed range can be put right.
    const fault = rentFault(rent, comparesRents);
    if (fault) ToastComponent.show(fault);
    else choose({ rent });
  };
  // Until moreData has come the drawer gets an empty object, and its sections stay away.
  return (
    <>
      <DropDownMaskView
        shown={tabs.dropped}
        closeMask={close}
        topHeight={top}
        popupHeight={heightOf(dropDown)}
      >
        {dropDown?.tab === 'place' && (
          <PlacePanel
            place={filters}
            distances={tabs.distances}
            areas={tabs.areas}
            load={tabs.loadPlaces}
            choose={choosePlace}
          />
        )}
        {dropDown?.tab === 'rentType' &&
          dropDown.rungs.map((rentType) => {
            // Compared by lower bound and not by id. A press on the chosen type is ignored, so no
            // change is reported.
            const chosen = rentType.ladderLower === filters.rentType?.ladderLower;
            return (
              <ChoiceRow
                key={rentType.id}
                chosen={chosen}
                onPress={() => chosen || choose({ rentType })}
              >
                {rentType.ladderName}
              </ChoiceRow>
            );
          })}
        {dropDown?.tab === 'houseRent' && (
          <RentPanel rungs={dropDown.rungs} chosenId={filters.rent?.id} choose={chooseRent} />
        )}
      </DropDownMaskView>
      <SideDrawerView shown={tabs.drawerShown} hide={tabs.hideDrawer} width={uncovered}>
        <HouseMoreFiltersPanel
          moreData={tabs.moreData ?? {}}
          chosen={filters.more}
          onClickConfirm={(more) => choose({ more })}
        />
      </SideDrawerView>
    </>
  );
}
