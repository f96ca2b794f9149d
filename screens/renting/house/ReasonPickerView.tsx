import type { Reason } from '@/api/renting/houseLetting';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { ReasonSheet } from '@/widgets/kit/overlays/ReasonSheet';

type Props = {
  title: string;
  list: readonly Reason[];
  /** Cleans the remark as it is typed. */
  rule?: (typed: string) => string;
  cancleReason: () => void;
  /** Also while no reason is chosen: each caller has its own words for that. */
  sureReason: (reason: string | undefined, remark: string) => void;
};

/** The sheet in which a station says why it refuses; it opens empty each time. */
export function ReasonPickerView({ title, list, rule, cancleReason, sureReason }: Props) {
  return (
    <ReasonSheet
      title={title}
      reasons={list}
      color={accents.errand.main}
      tickColor={colors.link}
      rowHeight={44}
      remarkBox={{ height: scaleSize(60), rule }}
      onConfirm={sureReason}
      onClose={cancleReason}
    />
  );
}
