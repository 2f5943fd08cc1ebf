import { Icon, type IconName } from "./icon.tsx";
import "./picture.css";

interface PictureProps {
  path: string;
  placeholder: IconName | number;
  lazy?: boolean;
}

export function Picture({ path, placeholder, lazy }: PictureProps) {
  return (
    <span class="picture">
      {typeof placeholder === "number" ? placeholder : <Icon name={placeholder} size={36} />}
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
