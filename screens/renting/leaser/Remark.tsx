/*
 * Draws a labelled remark input limited to 20 characters; the caller owns the text and must store
 * what onChangeText reports.
 */
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';

/** A few words for the station. */
export function Remark(field: { text: string; onChangeText: (text: string) => void }) {
  return (
    <>
      <Text variant="label">备注</Text>
      <CountedInput
        {...field}
        placeholder="请输入您的备注信息"
        maxLength={20}
        height={scaleSize(44)}
        returnEnds
      />
    </>
  );
}
