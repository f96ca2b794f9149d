/*
 * Draws the shared pieces of the enrolment forms for area agents and logistics brokers: a
 * scrolling page that ends in its submit button, the two contact rows, and a counted text field.
 * None of them holds state: values come in as props and edits leave through callbacks, so the
 * caller owns the form. The kind of partner decides how the submit button looks.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { Contact } from '@/api/enterprise/agents';
import { phoneInput, plainNameInput } from '@/core/input/inputRules';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { Screen } from '@/widgets/kit/page/Screen';
import type { Partner } from '../recruitment/progress';
import { Labeled, LabeledInputRow } from './LabeledInputRow';
import { runningText } from './rules';

/**
 * Indexed by `source`, so a further kind of partner needs its own entry here. `as const` keeps
 * 'round' a literal type instead of a plain string when the entry is spread into the button.
 */
const faces = {
  areaAgent: { color: accents.agent.main },
  logistics: { color: '#39CEFF', fadesTo: '#2463FF', shape: 'round' },
} as const;

type PageProps = { source: Partner; busy: boolean; onSubmit: () => void; children: ReactNode };

/** The fields, and "提交" after the last. */
export function FormPage({ source, busy, onSubmit, children }: PageProps) {
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      {children}
      <WideButton {...faces[source]} style={styles.submit} busy={busy} onPress={onSubmit}>
        提交
      </WideButton>
    </Screen>
  );
}

type ContactProps = {
  contact: Contact;
  longestName?: number;
  /**
   * Gets the one field that changed, such as `{ contactPhone: '138' }`. The caller has to merge it
   * into its contact; replacing the contact would lose the other field.
   */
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

/**
 * `title` is taken out of the props because it serves twice, as the visible label and as the
 * input's accessibility label; the rest goes to the input unchanged.
 */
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
});
