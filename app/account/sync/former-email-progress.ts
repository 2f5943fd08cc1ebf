import type { Platform } from "../../platform/platform.ts";
import { type Learner, prefixedStore } from "../../progress/learner.ts";
import { positionInRecord } from "../../progress/learner-record-fields.ts";
import { entriesOf } from "../../progress/stored-list.ts";
import { syncedFields } from "../../progress/synced-fields.ts";
import { storedEmailSpelling } from "../remembered-login.ts";
import { storeKeyPrefixOf } from "../session.ts";
import type { LearnerRecord } from "./learner-record-merge.ts";
import {
  isIdOfOtherAccount,
  markFieldSynced,
  mergeWithServerValue,
  storedMergeBase,
  storeRecordId,
} from "./sync-state.ts";

/**
 * Sends progress that the device has stored under the learner's former e-mail address, and stores it under the
 * current one.
 */
export function moveProgressFromFormerEmail(
  platform: Platform,
  learner: Learner,
  record: LearnerRecord,
): void {
  const recordId = record[positionInRecord("database")] ?? "";
  for (const email of entriesOf(record[positionInRecord("formerEmails")] ?? "")) {
    const prefix = storeKeyPrefixOf(storedEmailSpelling(platform, email));
    if (prefix === learner.storeKeyPrefix) continue;
    const former = prefixedStore(prefix, platform.store);
    // Somebody else may have used the address, and this device, in between.
    if (isIdOfOtherAccount(former, recordId)) continue;
    // Notices if the server has lost progress since, and then sends again what it had.
    storeRecordId(former, recordId);
    for (const field of syncedFields) {
      const [formerValue, currentValue] = [field.read(former), field.read(learner.storedTexts)];
      if (formerValue === null || currentValue === null || storedMergeBase(former, field) === null) continue;
      const merged = mergeWithServerValue(former, field, formerValue, currentValue);
      if (merged !== currentValue) {
        if (!field.store(learner.storedTexts, merged)) continue;
        learner.sendField(field.name, merged);
      }
      markFieldSynced(former, field, formerValue);
    }
  }
}
