import { connect } from "node:net";

export type FormFields = Record<string, string>;

/** `from` is the sender's address, as a trusted proxy reports it. */
export async function postForm(
  address: string,
  endpoint: string,
  form: FormFields | string,
  from?: string,
  cookie?: string,
) {
  const reply = await fetch(`${address}php/${endpoint}.php`, {
    method: "POST",
    headers: {
      "Content-type": "application/x-www-form-urlencoded",
      ...(from && { "X-Forwarded-For": from }),
      ...(cookie && { cookie }),
    },
    body: new URLSearchParams(form).toString(),
    redirect: "error",
  });
  return {
    status: reply.status,
    text: await reply.text(),
    type: reply.headers.get("content-type"),
    cookie: reply.headers.get("set-cookie")?.split(";")[0],
  };
}

/** Stays below the 50 open requests at which the server closes a connection. */
const maxPipelined = 40;

/** Sends all forms on one connection without waiting for each reply, so that they arrive in this order. */
export function postPipelined(
  address: string,
  endpoint: string,
  forms: readonly FormFields[],
): Promise<void> {
  const { hostname, port } = new URL(address);
  return new Promise((resolve, reject) => {
    const socket = connect(Number(port), hostname);
    let answered = 0;
    let sent = 0;
    let rest = "";
    const sendOn = () => {
      for (; sent < forms.length && sent - answered < maxPipelined; sent++) {
        const body = new URLSearchParams(forms[sent]).toString();
        socket.write(
          `POST /php/${endpoint}.php HTTP/1.1\r\nHost: ${hostname}\r\nContent-Type: application/x-www-form-urlencoded\r\nContent-Length: ${body.length}\r\n\r\n${body}`,
        );
      }
    };
    socket.on("data", (data) => {
      const parts = (rest + data).split("HTTP/1.1 200 OK");
      answered += parts.length - 1;
      rest = parts.at(-1)!.slice(-20);
      if (answered >= forms.length) resolve(void socket.end());
      else sendOn();
    });
    socket.on("error", reject);
    socket.on("close", () => reject(new Error(`${answered} of ${forms.length} answered`)));
    sendOn();
  });
}
