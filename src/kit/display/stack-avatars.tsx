import { Picture } from '../picture';

/** Some learners, as a picture: nobody in particular. */
export function KivoStackAvatars() {
  return (
    <div style={{ width: 96, height: 34 }}>
      <Picture name="user_avatars" width={94} height={34} fit="contain" />
    </div>
  );
}
