using DB.game;
using TBL.PveVelmarch;
using TBL.VIP;

namespace Service;

/// <summary>How far characters have climbed on Velmarch, and which of its floors have paid them today.</summary>
internal static class Climbs
{
    private const int BlockSize = 10;

    public static int HighestFloor(PCTables tables) => tables.contents_info.Find(static known => known.type == eContentsInfoType.PvEVelmarchMaxClearFloor)?.value ?? 0;

    public static void Reach(Hand hand, short floor)
    {
        var known = hand.Tables.contents_info.Find(static known => known.type == eContentsInfoType.PvEVelmarchMaxClearFloor);
        if (known == null) hand.Tables.contents_info.Add(known = new t_contents_info { type = eContentsInfoType.PvEVelmarchMaxClearFloor });
        known.value = Math.Max(known.value, floor);
    }

    public static eVelmarchReward MarkOf(PCTables tables, short floor, DateTime now) =>
        tables.pve_velmarch_info.Find(block => block.pos == (floor - 1) / BlockSize) is { } block && block.expire_date > now ? block.reward[(floor - 1) % BlockSize] : eVelmarchReward.None;

    /// <summary>Notes that a floor pays now; false when it has today.</summary>
    public static bool Mark(Hand hand, short floor, eVelmarchReward mark)
    {
        var (pos, index) = ((short)((floor - 1) / BlockSize), (floor - 1) % BlockSize);
        var block = hand.Tables.pve_velmarch_info.Find(block => block.pos == pos);
        if (block == null) hand.Tables.pve_velmarch_info.Add(block = new t_pve_velmarch_info { pos = pos });
        // Another day: all of it may be had again.
        if (block.expire_date <= hand.Deed.Now) (block.reward, block.expire_date) = (new eVelmarchReward[BlockSize], hand.Deed.Now.Date.AddDays(1));
        if (block.reward[index] != eVelmarchReward.None) return false;
        block.reward = [.. block.reward];
        block.reward[index] = mark;
        return true;
    }

    /// <summary>The floors that a patron's friends clear for him, as far as he has been there himself.</summary>
    public static IEnumerable<Floor> SweptBy(VIPInfo patron, int highest)
    {
        for (var floor = patron.PveVelmarch_StartFloor; floor <= Math.Min(patron.PveVelmarch_EndFloor, highest); floor++)
            if (Floor.Map_.TryGetValue(floor, out var row)) yield return row;
    }
}
