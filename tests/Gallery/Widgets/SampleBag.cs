/*
 * Writes a purse, a bag and worn equipment into the shared RecordHost.Player, then opens the
 * inventory page on them. Open calls Fill with its own number of pieces, and Fill can also be
 * called alone with another number. Neither reads the item tables, so they must be loaded
 * beforehand.
 */
using DB;
using DB.game;
using Game;
using TBL.ItemTable;

namespace Gallery.Widgets;

/// <summary>A bag with one or more of everything that there is.</summary>
internal static class SampleBag
{
    private const int SomePieces = 60;

    public static void Open(UIManager ui)
    {
        Fill(SomePieces);
        ui.OpenUI<UIInventoryEquipPage>(false);
    }

    public static void Fill(int pieces)
    {
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level, player.character.inventory_expansion_count) = (eCharacterClassType.Varnoth, 12, 2);
        (player.inventory, player.consume_inventory, player.costume_inventory) = ([], [], []);
        player.cost = [new t_cost { type = eCostType.Gold, value = 128450 }, new t_cost { type = eCostType.Cash, value = 320 }, new t_cost { type = eCostType.BonusCash, value = 210 }];
        // One counter serves all four lists, so no two things get the same uid.
        ulong uid = 0;
        var kinds = EquipItem.Array_;
        // The index wraps around when there are more pieces than kinds. The table must not be
        // empty if pieces is above zero.
        for (var i = 0; i < pieces; i++) player.inventory.Add(Piece(kinds[i % kinds.Length].ID, ++uid, i));
        foreach (var item in Item.Array_)
        {
            // The uid rises before the count is worked out from it. Counts lie between 1 and 120:
            // uid 61 gives 427 % 120 + 1 = 68.
            if (item.ItemGroupType == eItemGroupType.Consume) player.consume_inventory.Add(new t_consume_item { item_id = item.ID, item_uid = ++uid, count = (int)(uid * 7 % 120) + 1 });
            if (item.ItemGroupType == eItemGroupType.Costume) player.costume_inventory.Add(new t_costume_equip_item { item_id = item.ID, item_uid = ++uid });
        }
        player.equipment = [Piece(1010101, ++uid, 1), Piece(1010201, ++uid, 2)];
    }

    /// <summary>
    /// The number varies the pieces: 10 gives enchant level 1, 7 gives 0 because it is no multiple
    /// of 5, and 3, 14 and 25 are locked.
    /// </summary>
    private static t_equip_item Piece(int id, ulong uid, int number) => new()
    {
        item_id = id,
        item_uid = uid,
        enchant_level = (short)(number % 5 == 0 ? number % 9 : 0),
        is_lock = number % 11 == 3,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };
}
