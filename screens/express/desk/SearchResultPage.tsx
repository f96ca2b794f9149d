import { useRef, useState } from 'react';
import { TouchableOpacity } from 'react-native';

import { ExpressOrderStatus, parcelRoles, type ExpressOrderRow } from '@/api/station/parcels';
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useDoubt } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { showSystemToast } from '@/core/systemToast';
import { keepsFocus } from '@/platform/composing';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { SearchPill, useEndOfEditing } from '../orders/SearchPill';
import { kinds } from './deskQuery';
import { FoundByCode } from './FoundByCode';

const codeLength = 6;

const searches = [
  {
    path: 'order/detail/markingCodeSearchCollectionExpress',
    status: ExpressOrderStatus.onShelf,
    blank: '请输入有效的取件码',
  },
  {
    path: 'order/detail/markingCodeSearch',
    status: ExpressOrderStatus.awaitingCourier,
    blank: '请输入有效的寄件码',
  },
] as const;

/** Finds a station's orders by the code that a customer tells. */
export default function SearchResultPage({ params, back }: ScreenProps<'SearchResultPage'>) {
  const { open } = useNav();
  const { expressOrderType, checkHistory } = params;
  const kind = expressOrderType === 1 ? 1 : 0;
  const { placeholder } = kinds[kind];
  const { path, status, blank } = searches[kind];
  const [text, setText] = useState('');
  const [rows, setRows] = useState<ExpressOrderRow[]>();

  const newest = useRef(0);
  const search = async (markingCode: string) => {
    const request = ++newest.current;
    const query = { expressOrderType, checkHistory, markingCode, orderStatus: [status] };
    const reply = await HttpClient.get(path, query);
    if (request !== newest.current || reply.state !== 200) return false;
    const whole = markingCode.length === codeLength;
    setRows(whole ? reply.data : undefined);
    return whole && reply.data.length > 0;
  };
  useDoubt(() => search(text));
  const { field, leaveField } = useEndOfEditing((typed) => {
    if (!typed) ToastComponent.show(placeholder);
    else if (!typed.trim()) showSystemToast(blank);
    else void search(typed);
  });
  const type = async (typed: string) => {
    setText(typed);
    if (typed.trim() && (await search(typed))) leaveField();
  };
  const scan = () => {
    leaveField();
    open('ScanScreen', { userRole: parcelRoles.station });
  };
  const cancel = () => {
    leaveField();
    back();
  };

  const bar = (
    <ScreenBar
      right={
        <TouchableOpacity ref={keepsFocus} accessibilityRole="button" hitSlop={10} onPress={cancel}>
          <Text variant="label">取消</Text>
        </TouchableOpacity>
      }
    >
      <SearchPill onScan={kind === 0 ? scan : undefined}>
        <SearchField
          {...field}
          autoFocus
          keyboardType="numeric"
          placeholder={placeholder}
          text={text}
          onChangeText={type}
        />
      </SearchPill>
    </ScreenBar>
  );
  return (
    <Screen bar={bar}>
      {rows && <FoundByCode rows={rows} kind={kind} title="揽件详情" finish={back} />}
    </Screen>
  );
}
