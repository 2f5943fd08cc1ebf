import { Icon, type IconName } from "./icon.tsx";
import "./picture-with-placeholder.css";

interface PictureWithPlaceholderProps {
  path: string;
  placeholder: IconName | number;
  lazy?: boolean;
}

export function PictureWithPlaceholder({ path, placeholder, lazy }: PictureWithPlaceholderProps) {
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
