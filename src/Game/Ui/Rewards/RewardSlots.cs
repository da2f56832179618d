/*
 * Fills an existing row of slots from a sequence of parts. The list overload walks both in step,
 * hands each pair to the single-slot overload, which picks the slot's setter by the part's kind,
 * and then hides the rest. No slot is created here.
 */
using TBL.RewardTable;

namespace Game;

/// <summary>Shows what a reward is made of.</summary>
internal static class RewardSlots
{
    /// <summary>One part a slot; slots that are left over hide.</summary>
    public static void Show(this IReadOnlyList<RewardItemSlot> slots, IEnumerable<RewardPart> parts)
    {
        var shown = 0;
        foreach (var part in parts)
        {
            // Checked before the index is used: with 3 slots and 5 parts, the fourth part ends the
            // loop and the last two are not shown.
            if (shown == slots.Count) break;
            slots[shown++].Show(part);
        }
        for (; shown < slots.Count; shown++) slots[shown].Owner.SetActive(false);
    }

    public static void Show(this RewardItemSlot slot, RewardPart part)
    {
        // A slot may still be hidden from an earlier call that had fewer parts.
        slot.Owner.SetActive(true);
        switch (part.Kind)
        {
            case RewardKind.Experience: slot.SetRewardExpSlot(part.Count); break;
            case RewardKind.StylePoints: slot.SetRewardExpSlot(part.Count, eNonCostValueType.StyleExp); break;
            // The meaning of Id depends on the kind: a cost type here, an item, title or guardian
            // id in the cases below.
            case RewardKind.Cost: slot.SetRewardItemSlot((eCostType)part.Id, (int)part.Count); break;
            case RewardKind.Item or RewardKind.ClassItem: slot.SetRewardItemSlot(new t_local_item(part.Id), (int)part.Count); break;
            case RewardKind.Title: slot.SetRewardTitleSlot((short)part.Id); break;
            case RewardKind.Guardian: slot.SetRewardGuardianSlot(part.Id, (int)part.Count); break;
        }
    }
}
