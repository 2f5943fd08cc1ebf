import { connect } from "node:net";

export type FormFields = Record<string, string>;

/** Sends a form to the server. `from` is the sender's network address, as a trusted proxy would report it. */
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

/** Sends the forms one after the other on the same connection. Much faster than `fetch`. */
export function postInOrder(address: string, endpoint: string, forms: readonly FormFields[]): Promise<void> {
  const { hostname, port } = new URL(address);
  return new Promise((resolve, reject) => {
    const socket = connect(Number(port), hostname);
    let answered = 0;
    const send = () => {
      const body = new URLSearchParams(forms[answered]).toString();
      socket.write(
        `POST /php/${endpoint}.php HTTP/1.1\r\nHost: ${hostname}\r\nContent-Type: application/x-www-form-urlencoded\r\nContent-Length: ${body.length}\r\n\r\n${body}`,
      );
    };
    socket.on("data", (data) => {
      if (!String(data).startsWith("HTTP/1.1 200 OK")) socket.destroy();
      else if (++answered === forms.length) resolve(void socket.end());
      else send();
    });
    socket.on("error", reject);
    socket.on("close", () => reject(new Error(`${answered} of ${forms.length} answered`)));
    send();
  });
}
