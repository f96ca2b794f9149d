import { Switch, type SwitchProps } from 'react-native';

import { accents, colors } from '@/core/look/theme';

type Props = Omit<SwitchProps, 'trackColor' | 'thumbColor'> & {
  /** Of the track while the switch is on. */
  color?: string;
};

// The browser paints the knob of a switch that is on in a colour of its own.
const knob = { thumbColor: colors.surface, activeThumbColor: colors.surface };

export function ToggleSwitch({ color = accents.customer.main, ...rest }: Props) {
  return (
    <Switch
      trackColor={{ false: '#E4E4E4', true: color }}
      ios_backgroundColor="#E4E4E4"
      {...knob}
      {...rest}
    />
  );
}
