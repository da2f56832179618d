/*
 * Lays out two rows of item slots, one for things a character owns and one for things it can gain,
 * each slot showing another way to fill it. Build reads the tables and sets up the character
 * first. Then it runs through two lists of actions, giving each a new slot whose place follows
 * from its position in the list. Piece makes the equipment records for both rows.
 */
using DB;
using DB.game;
using Engine.UI;
using Game;
using Gallery.UI;

namespace Gallery.Widgets;

[Exhibit("item-slots", "Slots filled with what a character has, and with what it can gain")]
internal static class ItemSlots
{
    private const int OldSword = 1010101, Sword = 1010102, Potion = 310001, Ember = 360002, Clothes = 370001, Wick = 303;

    public static void Build(Stage stage)
    {
        Client.Start(stage);
        Client.Read<TBL.ItemGemSocket.Loader>();
        Client.Read<TBL.EnumStat.Loader>();
        Client.Read<TBL.ExpTable.Loader>();
        Client.Read<TBL.Title.Loader>();
        RecordHost.Player.character.class_type = eCharacterClassType.Varnoth;
        RecordHost.Player.character.level = 60;
        // Worn before the slots are filled, so the slot with bCompareValue has a piece in use to
        // be measured against.
        RecordHost.Player.equipment = [Piece(OldSword)];
        var page = new Page(stage);
        page.Add("Panel", 60, 60, 1160, 600);
        page.Write("Heading", "What one has", 100, 90, 400);
        Action<ItemSlot>[] owned =
        [
            slot => slot.SetItemSloatData(Piece(OldSword), true, null),
            slot => slot.SetItemSloatData(Piece(Sword, enchant: 7, gem: Ember), false, null, bCompareValue: true),
            slot => slot.SetItemSloatData(Piece(Sword, isLocked: true), false, null, state: eSlotState.eMainItem),
            slot => slot.SetItemSloatData(Piece(Sword), false, null, state: eSlotState.eSubItem, classType: eCharacterClassType.Nimsa),
            slot => slot.SetItemSloatData(new t_consume_item { item_id = Potion, count = 1250 }, false, null, state: eSlotState.eSellItem),
            slot => slot.SetItemSloatData(new t_consume_item { item_id = Ember, count = 3 }, false, null, showItemName: true),
            slot => slot.SetItemSloatData(new t_local_item(Sword), 1, null),
            slot => slot.SetItemSloatData(1, null),
            slot => slot.SetItemSloatData(new t_costume_equip_item { item_id = Clothes }, false, null),
        ];
        // Slots start 104 apart, so the nine of them run from 100 to 932. A new entry in the list
        // lands at the right end without other changes, but the panel's width of 1160 sets the
        // limit.
        for (var i = 0; i < owned.Length; i++) owned[i](page.Add("ItemSlot", 100 + i * 104, 130).Owner.GetComponent<ItemSlot>()!);

        page.Write("Heading", "What one gains", 100, 300, 400);
        Action<RewardItemSlot>[] gained =
        [
            slot => slot.SetRewardItemSlot(Piece(Sword)),
            slot => slot.SetRewardItemSlot(new t_local_item(Ember), 12),
            slot => slot.SetRewardItemSlot(eCostType.Gold, 12500),
            slot => slot.SetRewardExpSlot(480000),
            slot => slot.SetRewardTitleSlot(1),
            slot => slot.SetRewardGuardianSlot(Wick, 2),
            slot =>
            {
                // Set before the slot is filled, so that the count of 40 is written with the big
                // size already chosen.
                slot.IsBigSizeItemCount = true;
                slot.SetRewardItemSlot(new t_local_item(Potion), 40);
            },
        ];
        // These slots are set 124 apart, so the seventh and last starts at 844.
        for (var i = 0; i < gained.Length; i++) gained[i](page.Add("RewardSlot", 100 + i * 124, 340).Owner.GetComponent<RewardItemSlot>()!);
    }

    /// <summary>
    /// The uid is the id plus the enchant level: the sword at +7 gets 1010109, while the locked and
    /// the plain one share 1010102. A gem above 0 gives a red and a blue socket with the gem in the
    /// first; otherwise both sockets keep the default colour and hold 0.
    /// </summary>
    private static t_equip_item Piece(int id, short enchant = 0, int gem = 0, bool isLocked = false) => new()
    {
        item_id = id,
        item_uid = (ulong)(id + enchant),
        enchant_level = enchant,
        is_lock = isLocked,
        gem_socket_type = gem > 0 ? [eItemGemColorType.Red, eItemGemColorType.Blue] : new eItemGemColorType[2],
        gem_socket_item_id = [gem, 0],
    };
}
