/*
 * Shows the character page for a made-up player. The client is started and the tables are read
 * first, because the player's hair is looked up in PlayerTable; the page opens last, when the
 * record is filled.
 */
using DB;
using DB.game;
using Game;
using Gallery.Widgets;

namespace Gallery.Items;

[Exhibit("character", "A character, what it wears and its values: drag it to turn it")]
internal static class CharacterPage
{
    private static readonly int[] s_worn = [1010102, 1010202, 1000901, 1000301, 1000401];

    public static void Build(Stage stage)
    {
        Client.Start(stage);
        Bodies.Troupe.OpenBundles();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.VIP.Loader>();
        Global.IsInGame = true;
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level, player.character_name.name) = (eCharacterClassType.Varnoth, 12, "Ines <Harbour>");
        // The item's id doubles as its unique id, so the ids in s_worn must differ.
        player.equipment = [.. s_worn.Select(static id => new t_equip_item { item_id = id, item_uid = (ulong)id, enchant_level = 3 })];
        // First throws if the table has no hair for this class.
        player.customizing.hair = TBL.PlayerTable.Customizing.Array_.First(row => row.ClassType == eCharacterClassType.Varnoth && row.PartType == eCharacterCustomizingPartType.Hair).index;
        player.battlePower.value = 12345;
        player.UpdateAvgEquipItemLevel();
        Global.UIManager.OpenUI<UIInventoryCharPage>(false)!.SetCharacterData(null);
    }
}
