/*
 * Shows one form row for each kind of region dialog and mounts the dialog of the row that was
 * pressed. The chosen region comes back through callBack, is stored under its kind, and its site
 * then replaces the row's placeholder.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { accents, colors } from '@/core/look/theme';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { noRegion } from '@/widgets/kit/pickers/region/regions';

/**
 * A key is at once the row's title, the key in chosen and the choice of dialog props. A new kind
 * therefore needs an entry in the initial state of chosen too.
 */
const kinds = {
  收货地区: { title: '选择收货所在地区', accent: accents.customer.main },
  代理地区: { endsAtArea: true },
  只改街道: { isClick: false, accent: accents.renting.main },
};

type Kind = keyof typeof kinds;

export default function Regions() {
  const [chosen, setChosen] = useState({
    收货地区: noRegion,
    代理地区: noRegion,
    只改街道: noRegion,
  });
  const [open, setOpen] = useState<Kind>();
  return (
    <View style={styles.screen}>
      {(Object.keys(kinds) as Kind[]).map((kind) => (
        <FormRow
          key={kind}
          textInputTitle={kind}
          rightText={chosen[kind].site || '请选择'}
          onClickRight={() => setOpen(kind)}
        />
      ))}
      {open && (
        <RegionPickerDialog
          {...kinds[open]}
          data={chosen[open]}
          ClickExit={() => setOpen(undefined)}
          callBack={(region) => {
            // Replaces the region of the open kind and copies the other two unchanged.
            setChosen({ ...chosen, [open]: region });
            setOpen(undefined);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 1, backgroundColor: colors.surface },
});
