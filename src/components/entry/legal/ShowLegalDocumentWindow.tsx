import type { ComponentType } from 'react';
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { LegalDocumentWindow } from './LegalDocumentWindow';

/** Opens `KVKKModal`, `AgreementModal` or `PrivacyModal` in its window. */
export const ShowLegalDocumentWindow = (
  Document: ComponentType,
  title: string,
  closeTestID?: string,
): void =>
  showModal(title, (close) => (
    <LegalDocumentWindow title={title} onClose={close} closeTestID={closeTestID}>
      <Document />
    </LegalDocumentWindow>
  ));
