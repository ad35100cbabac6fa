import type { ComponentType } from 'react';
import { LegalDocumentWindow } from './LegalDocumentWindow';
import { showLegalModal } from './showLegalModal';

/** Opens `KVKKModal`, `AgreementModal` or `PrivacyModal` in its window. */
export const ShowLegalDocumentWindow = (
  Document: ComponentType,
  title: string,
  closeTestID?: string,
): void =>
  showLegalModal(
    title,
    (close) => (
      <LegalDocumentWindow title={title} onClose={close} closeTestID={closeTestID}>
        <Document />
      </LegalDocumentWindow>
    ),
    true,
  );
