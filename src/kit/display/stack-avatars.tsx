import { Picture } from '../picture';

/** A picture of a few faces, always the same: it stands for learners in general. */
export function KivoStackAvatars() {
  return (
    <div style={{ width: 96, height: 34 }}>
      <Picture name="user_avatars" width={94} height={34} fit="contain" />
    </div>
  );
}
