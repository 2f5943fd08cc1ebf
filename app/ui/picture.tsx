import { Icon, type IconName } from "./icon.tsx";
import "./picture.css";

interface PictureProps {
  path: string;
  /** Shown until the picture has loaded. */
  sign: IconName | number;
  lazy?: boolean;
}

export function Picture({ path, sign, lazy }: PictureProps) {
  return (
    <span class="picture">
      {typeof sign === "number" ? sign : <Icon name={sign} size={36} />}
      <img
        src={`/${path}`}
        alt=""
        loading={lazy ? "lazy" : "eager"}
        onError={({ currentTarget }) => {
          currentTarget.hidden = true;
        }}
      />
    </span>
  );
}
