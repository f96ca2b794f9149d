import { useNav } from '@/core/navigation/useNav';
import type { AddressBookSource } from '@/core/storage/addressRecords';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';

type Props = {
  source: AddressBookSource;
  /** Runs once an address is saved. */
  refresh?: () => void;
  onClose: () => void;
};

/** Leads someone who wants to buy, and has no address, to the form. */
export const NoAddressDialog = ({ source, refresh, onClose }: Props) => {
  const { open } = useNav();
  return (
    <ConfirmDialog
      title="还没有地址哦～"
      content="确定跳转到新建地址页面吗?"
      action={async () => {
        open('NewConstructionAddressPage', { source, source2: 'P_D', refresh });
        return true;
      }}
      onClose={onClose}
    />
  );
};
