/** For what has to hold any text. */
export const longText =
  'Möchten Sie die Unterhaltung mit dieser Person wirklich unwiderruflich aufheben? Alle Nachrichten, Bilder und Glückwünsche werden dabei gelöscht, auch bei ihr, und lassen sich nicht wiederherstellen.';
