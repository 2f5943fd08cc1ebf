import { config } from "../config.ts";

export type Endpoint =
  | "getContent"
  | "update"
  | "updateGroup"
  | "findUsers"
  | "getContent2"
  | "update2"
  | "sendReset"
  | "sendReset2"
  | "resetCode"
  | "prompt";

export function endpointAddress(endpoint: Endpoint): string {
  return `${config.accountServerBase}/php/${endpoint}.php`;
}
