import { Icon, type IconName } from "./icon.tsx";
import "./picture.css";

interface PictureProps {
  path: string;
  /** Shown with the color of the module until the picture is there. */
  sign: IconName | number;
  lazy?: boolean;
}

/** A picture of the course: 800 x 500. */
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
