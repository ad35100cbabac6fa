import { type Call, pointerRefusal } from '../../callTable';
import type { PointerKind } from '../../pointers';
import type { Member } from '../../world/world';

/** The member whom a pointer in the body stands for. */
export function target({ world, viewer, body }: Call, kind: PointerKind, name: string): Member {
  const member = world.members.get(world.pointers.read(kind, viewer.id, body[name]) ?? 0);
  if (!member || member === viewer) throw pointerRefusal();
  return member;
}
