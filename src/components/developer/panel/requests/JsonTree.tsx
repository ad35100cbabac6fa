/*
 * Draws any JSON-like value by calling itself: plain values become a line of text, objects and
 * arrays a button with their size and, while open, one child for each entry. Each branch keeps its
 * own open state, and the depth passed down decides only how it starts.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * The root is given neither name nor depth; both are filled in by the recursion.
 */
type Props = { name?: string; value: unknown; depth?: number };

/** So deep a tree is open at first. */
const openDepth = 2;

/** A value as a tree whose branches open and close. */
export function JsonTree({ name = '', value, depth = 0 }: Props) {
  // Depths 0 and 1 start open, depth 2 and below closed. For {a: {b: {c: 1}}} the root and a are
  // open, b shows as "▸ b: {1}" and c is not drawn. Closing a branch unmounts its children, so
  // they start afresh when it opens again. The hook must stay above the early return, since a
  // refresh can turn a plain value into an object.
  const [isOpen, setIsOpen] = useState(depth < openDepth);
  const label = name && `${name}: `;
  // typeof null is 'object', so null needs its own test; Object.entries would throw on it.
  if (typeof value !== 'object' || value === null) {
    return (
      <Text selectable style={styles.line}>
        {label}
        <Text style={styles.value}>{JSON.stringify(value) ?? 'undefined'}</Text>
      </Text>
    );
  }
  // For an array the keys are the indexes as text, so its items are named 0, 1 and so on.
  const entries = Object.entries(value);
  // The brackets tell the kind: [10, 20] gives "[2]", {a: 1} gives "{1}".
  const size = Array.isArray(value) ? `[${entries.length}]` : `{${entries.length}}`;
  return (
    <View>
      <VVButton onPress={() => setIsOpen(!isOpen)} aria-expanded={isOpen} style={styles.branch}>
        <Text style={styles.line}>{`${isOpen ? '▾' : '▸'} ${label}${size}`}</Text>
      </VVButton>
      {isOpen && (
        <View style={styles.inner}>
          {entries.map(([key, inner]) => (
            <JsonTree key={key} name={key} value={inner} depth={depth + 1} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  branch: { minHeight: VVStyle.responsiveSize(28), justifyContent: 'center' },
  inner: { paddingLeft: VVStyle.responsiveSize(14) },
  line: { ...textStyles.note, paddingVertical: VVStyle.responsiveSize(3), color: '#9CDCFE' },
  value: { color: '#F3C99F' },
});
