/*
 * Opens the item detail widget on invented items, one method for each case that Samples lists.
 * Each method calls Open first, which sets the class and level, puts on the old sword and returns
 * the widget. A method that needs other equipment replaces it after Open, because Open would
 * overwrite it. The records go into the shared RecordHost.Player.
 */
using DB;
using DB.game;
using Game;

namespace Gallery.Widgets;

/// <summary>What the game tells of items.</summary>
internal static class SampleItems
{
    private const int OldSword = 1010101, Sword = 1010102, Ember = 360002, Potion = 310001, Clothes = 370001, Belt = 1000301, Gloves = 1000401;

    public static void Find(UIManager ui)
    {
        var widget = Open(ui);
        var worn = RecordHost.Player.equipment[0];
        // The find comes first with enchant level 7 and a gem; the second call adds the worn old
        // sword from Open. The two calls differ in their flags.
        widget.OpenDetailInfo(Piece(Sword, enchant: 7, gem: Ember), false, eWearingEquipmentType.Weapon, true, null, UIItemDetailWidget.ItemAnchor.Right, true);
        widget.OpenDetailInfo(worn, true, eWearingEquipmentType.Weapon, false, null, UIItemDetailWidget.ItemAnchor.Right, false);
    }

    public static void Worse(UIManager ui)
    {
        var widget = Open(ui);
        // Turns the case of Find around: the better sword is now worn, and the plain old one is
        // looked at.
        RecordHost.Player.equipment = [Piece(Sword, enchant: 3)];
        widget.OpenDetailInfo(Piece(OldSword), false, eWearingEquipmentType.Weapon, true, null, UIItemDetailWidget.ItemAnchor.Right, true);
        widget.OpenDetailInfo(RecordHost.Player.equipment[0], true, eWearingEquipmentType.Weapon, false, null, UIItemDetailWidget.ItemAnchor.Right, false);
    }

    public static void Worn(UIManager ui) =>
        Open(ui).OpenDetailInfo(RecordHost.Player.equipment[0], true, eWearingEquipmentType.Weapon, true, null, UIItemDetailWidget.ItemAnchor.Left, true);

    public static void Set(UIManager ui)
    {
        var widget = Open(ui);
        // The gloves become the only worn piece, so the belt is shown with nothing in its own
        // place.
        RecordHost.Player.equipment = [Piece(Gloves)];
        widget.OpenDetailInfo(Piece(Belt), false, eWearingEquipmentType.Belt, true, null, UIItemDetailWidget.ItemAnchor.Right, false);
    }

    /// <summary>
    /// Consumables go to another overload, which takes no equipment slot. The stack exists only in
    /// this call and is not added to the player's bag.
    /// </summary>
    public static void Consumable(UIManager ui) =>
        Open(ui).OpenDetailInfo(new t_consume_item { item_id = Potion, item_uid = 1, count = 40 }, true, null, null, UIItemDetailWidget.ItemAnchor.Left);

    /// <summary>
    /// Passes a bare item id where the other methods pass a record, so there is no uid, enchant
    /// level or gem to show.
    /// </summary>
    public static void Preview(UIManager ui) => Open(ui).OpenDetailInfo(Sword, false, null, null, UIItemDetailWidget.ItemAnchor.Left);

    public static void Costume(UIManager ui) => Open(ui).OpenDetailInfo(
        new t_costume_equip_item { item_id = Clothes, item_uid = 1 }, false, eWearingCostumeType.Clothes, true, null, UIItemDetailWidget.ItemAnchor.Right);

    public static void HowMany(UIManager ui) => Open(ui).OpenSellConsumeItem(new t_consume_item { item_id = Potion, item_uid = 1, count = 40 });

    /// <summary>
    /// Equipment is set before the widget opens. The widget must open, as its callers use the
    /// result without a check.
    /// </summary>
    private static UIItemDetailWidget Open(UIManager ui)
    {
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 8);
        player.equipment = [Piece(OldSword, enchant: 2)];
        return ui.OpenUI<UIItemDetailWidget>(false)!;
    }

    /// <summary>
    /// The uid is id plus enchant level, so the sword at level 7 gets 1010109. Pieces used together
    /// need different sums: 1010101 at level 1 would share its uid with 1010102 at level 0. A gem
    /// goes into the first socket and also brings two socket colours and two option values; without
    /// one these arrays hold only defaults.
    /// </summary>
    private static t_equip_item Piece(int id, short enchant = 0, int gem = 0) => new()
    {
        item_id = id,
        item_uid = (ulong)(id + enchant),
        enchant_level = enchant,
        gem_socket_type = gem > 0 ? [eItemGemColorType.Red, eItemGemColorType.Blue] : new eItemGemColorType[2],
        gem_socket_item_id = [gem, 0],
        option_open_value_id = gem > 0 ? [1, 2, 0] : new int[3],
    };
}
