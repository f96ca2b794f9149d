import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Contact } from '@/api/enterprise/agents';
import { phoneInput, plainNameInput } from '@/core/input/inputRules';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { Screen } from '@/widgets/kit/page/Screen';
import type { Partner } from '../recruitment/progress';
import { Labeled, LabeledInputRow } from './LabeledInputRow';
import { runningText } from './rules';

const faces = {
  areaAgent: { from: accents.agent.main, to: accents.agent.main, radius: 4 },
  logistics: { from: '#39CEFF', to: '#2463FF', radius: scaleSize(22) },
};

type PageProps = { source: Partner; busy: boolean; onSubmit: () => void; children: ReactNode };

/** The fields, and "提交" after the last. */
export function FormPage({ source, busy, onSubmit, children }: PageProps) {
  const { from, to, radius } = faces[source];
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      {children}
      <View aria-busy={busy} style={[styles.submit, busy && styles.busy]}>
        <GradientButton
          click={onSubmit}
          time={0}
          gradientColor1={from}
          gradientColor2={to}
          x={1}
          y={0}
          radius={radius}
          formbtnStyle={[styles.face, { borderRadius: radius }]}
          fontStyle={styles.label}
        >
          提交
        </GradientButton>
      </View>
    </Screen>
  );
}

type ContactProps = {
  contact: Contact;
  longestName?: number;
  onChange: (change: Partial<Contact>) => void;
};

export function ContactRows({ contact, longestName, onChange }: ContactProps) {
  return (
    <>
      <LabeledInputRow
        textInputTitle="姓名"
        placeholder="请输入您的姓名"
        text={contact.contactUser}
        rule={plainNameInput}
        maxLength={longestName}
        onChangeText={(contactUser) => onChange({ contactUser })}
      />
      <LabeledInputRow
        textInputTitle="联系方式"
        placeholder="请输入您的联系方式"
        text={contact.contactPhone}
        rule={phoneInput}
        maxLength={11}
        keyboardType="phone-pad"
        onChangeText={(contactPhone) => onChange({ contactPhone })}
      />
    </>
  );
}

type TextProps = {
  title: string;
  optional?: boolean;
  placeholder: string;
  text: string;
  maxLength: number;
  onChangeText: (text: string) => void;
};

export function LongText({ title, optional, ...field }: TextProps) {
  return (
    <Labeled title={title} optional={optional}>
      <CountedInput
        {...field}
        accessibilityLabel={title}
        rule={runningText}
        height={scaleSize(76)}
      />
    </Labeled>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: scaleSize(28) },
  submit: { marginTop: scaleSize(20) },
  busy: { opacity: 0.6 },
  face: { width: SCREEN_WIDTH - 40, height: scaleSize(44) },
  label: { fontSize: type.large },
});
