/*
 * Narrows ZoneWorld to hunting fields, which run on the dungeon managers and have their own prices
 * for getting up.
 */
using TBL.RevivalTable;
using TBL.WorldMap;

namespace Game;

internal sealed class FieldWorld() : ZoneWorld(eWorldType.HuntingField)
{
    protected override short LevelWithoutZone => 0;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<DungeonGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<DungeonNetworkManager>();

    public override short PriceOfRising(int count)
    {
        if (!Zone.Map_.TryGetValue(Global.GameManager.IngameSetting.IngameID, out var zone)) return 0;
        // Counts beyond the table take its highest row; an empty table makes the price 0.
        var field = ByCount(FieldRevivalCostInfo.Array_, static row => row.CashReviveCount, count);
        return (zone.IsPvP ? field?.PvPFieldCash : field?.NormalFieldCash) ?? 0;
    }
}
