import { useMemo, useState } from 'react';
import type { AnswerValue, QuestionAnswer } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { WheelPicker } from '@/components/user-interface/selects/WheelPicker';
import { startRow } from './wheelRow';

type Props = {
  answers: readonly QuestionAnswer[];
  answer: AnswerValue | undefined;
  onChange: (value: AnswerValue) => void;
  /** Follows each text: " kg". */
  unit?: string;
  label: string;
  testID: string;
};

/** The answers of a question on a wheel. */
export function AnswerWheel({ answers, answer, onChange, unit = '', label, testID }: Props) {
  // A wheel keeps the row that its member leaves it on.
  const [startIndex] = useState(() => startRow(answers, answer));
  const rows = useMemo(() => answers.map(({ text_value }) => text_value + unit), [answers, unit]);
  return (
    <WheelPicker
      testID={testID}
      accessibilityLabel={label}
      rows={rows}
      startIndex={startIndex}
      lineColor={Colors.BrandPink}
      onPass={(row) => {
        const passed = answers[row];
        if (passed) onChange(passed.value);
      }}
    />
  );
}
