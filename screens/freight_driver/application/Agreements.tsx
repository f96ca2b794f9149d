/*
 * Draws a consent box whose sentence names the agreements as links. The tick itself stays with the
 * caller: `on` and `onChange` pass straight through to `Consent`, while a press on a name opens
 * that agreement.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { openAgreement } from '@/core/navigation/openAgreement';
import { useNav } from '@/core/navigation/useNav';
import { Consent } from '@/widgets/kit/forms/Consent';

type Props = {
  agreementType: number;
  /** In the order in which the server keeps them. */
  names: readonly string[];
  color: string;
  on: boolean;
  onChange: (on: boolean) => void;
};

/**
 * Position matters: with names A and B the sentence ends in "A和B", and a press on B opens index 1
 * of `agreementType`. Names must differ within one list, because they serve as React keys.
 */
export const Agreements = ({ agreementType, names, color, ...tick }: Props) => {
  const nav = useNav();
  return (
    <Consent {...tick} label="已阅读并同意" tint={color} style={styles.line}>
      <Text variant="small" color="faint" style={styles.words}>
        已阅读并同意
        {names.map((name, index) => (
          <Fragment key={name}>
            {index > 0 && '和'}
            <Text
              accessibilityRole="link"
              color={color}
              onPress={() => openAgreement(nav, agreementType, index)}
            >
              {name}
            </Text>
          </Fragment>
        ))}
      </Text>
    </Consent>
  );
};

const styles = StyleSheet.create({
  line: { justifyContent: 'center', padding: scaleSize(16) },
  words: { flexShrink: 1 },
});
