using TBL.RevivalTable;
using TBL.WorldMap;

namespace Game;

/// <summary>What it costs to get up on the spot: more with every time, by the rules of the world.</summary>
internal static class RevivalCost
{
    /// <param name="count">The how many-th rise it would be; beyond the last price that one holds.</param>
    public static short Of(int count)
    {
        var ingame = Global.GameManager.IngameSetting;
        switch (ingame.WorldType)
        {
            case eWorldType.Guild:
                return 0;
            case eWorldType.HuntingField:
                if (!Zone.Map_.TryGetValue(ingame.IngameID, out var zone)) return 0;
                var field = Find(FieldRevivalCostInfo.Array_, static row => row.CashReviveCount, count);
                return (zone.IsPvP ? field?.PvPFieldCash : field?.NormalFieldCash) ?? 0;
            case eWorldType.PVPHonor:
                return TBL.PvpHonorBattle.BaseValue.Array_.FirstOrDefault()?.InstantlyReviveCostValue ?? 0;
            case eWorldType.Velmarch:
                return Find(TBL.PveVelmarch.Revive.Array_, static row => row.ReviveCount, count)?.ReviveCash ?? 0;
            default:
                return Find(Revival.Array_, static row => row.ReviveCount, count)?.NeedCash ?? 0;
        }
    }

    private static T? Find<T>(T[] rows, Func<T, short> countOf, int count) where T : class =>
        Array.Find(rows, row => countOf(row) == count) ?? rows.MaxBy(countOf);
}
