/*
 * Lists the names of the gallery's sections, or shows a single section if the route names one. A
 * press on a name pushes this same route again with the section as its parameter, so the list
 * stays beneath and going back returns to it. Names and loaders come from one table.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { LoadedScreen, type Loader } from '../LoadedScreen';

/**
 * The key is the row's text and also the route parameter. Each import sits in a function, so a
 * section's module isn't asked for until its loader is called. The paths are written out because
 * the bundler has to find them without running the code.
 */
const sections: Record<string, Loader<Record<never, never>>> = {
  Buttons: () => import('./Buttons'),
  Charts: () => import('./Charts'),
  Chat: () => import('./Chat'),
  Codes: () => import('./Codes'),
  Dialogs: () => import('./Dialogs'),
  Pickers: () => import('./Pickers'),
  Maps: () => import('./Maps'),
  Lists: () => import('./Lists'),
  Swiping: () => import('./Swiping'),
  Forms: () => import('./Forms'),
  Photos: () => import('./Photos'),
  Regions: () => import('./Regions'),
  Rows: () => import('./Rows'),
  Sending: () => import('./Sending'),
  Reviews: () => import('./Reviews'),
};

/** Every widget in each of its states, to be used with fingers. */
export default function Gallery({ params }: ScreenProps<'Gallery'>) {
  const { push } = useNav();
  // Undefined both when no section was given and when the table doesn't know the name; either way
  // the list is shown.
  const section = params.section && sections[params.section];
  if (section) return <LoadedScreen loader={section} screenProps={{}} />;
  return (
    <ScrollView>
      {Object.keys(sections).map((name) => (
        <DebouncedTouchable
          key={name}
          style={styles.row}
          Click={() => push('Gallery', { section: name })}
        >
          <Text style={styles.name}>{name}</Text>
          <IconFont name="right_icon" size={scaleSize(10)} color={colors.textFaint} />
        </DebouncedTouchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 1,
    padding: scaleSize(15),
    backgroundColor: colors.surface,
  },
  name: { fontSize: type.title, color: colors.text },
});
