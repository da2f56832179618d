using System.Numerics;
using DB.game;
using TBL.ItemTable;

namespace Game;

public sealed partial class FigureStage
{
    /// <summary>Shows a player in what it wears, and in something that it only tries on.</summary>
    /// <param name="item">0 or less for nothing.</param>
    /// <param name="rotation">Degrees; 0 faces the player.</param>
    /// <param name="distance">From the stage's camera; none for the stage's own.</param>
    public void Try(PCTables player, int item, Vector2 offset, Vector3 rotation, float? distance = null)
    {
        var slot = Prepare(offset, rotation);
        if (distance is { } far) slot.CharacterUISlotData.SetDistance(far);
        slot.Dress(player, WearableOf(item));
    }

    private static List<t_item> WearableOf(int item) =>
        Costume.Map_.ContainsKey(item) ? [new t_costume_equip_item { item_id = item }]
        : EquipItem.Map_.ContainsKey(item) ? [new t_equip_item { item_id = item }]
        : [];
}
