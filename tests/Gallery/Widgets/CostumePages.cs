/*
 * Opens the costume screens for a player with sample belongings: the shop at one of its tabs, the
 * result of a draw, and the ladder of styles with its gift. Each goes through Start, which adds
 * costume bundles, tables and player records to what Missions.Start sets up. The records are
 * written before a screen opens, so the screen finds them. Open then picks a tab of the shop,
 * while OpenLadder first sets how far the player has come.
 */
using DB;
using DB.game;
using Game;
using OutGame;

namespace Gallery.Widgets;

[Exhibit("costume-baskets", "What may be drawn at Rosa Kindle's, and how it would look")]
internal static class CostumeBaskets
{
    public static void Build(Stage stage) => CostumePages.Open(stage, 0);
}

[Exhibit("costume-backs", "What one can wear on the back")]
internal static class CostumeBacks
{
    public static void Build(Stage stage) => CostumePages.Open(stage, 2);
}

[Exhibit("costume-sewing", "What Rosa Kindle sews, and what it takes")]
internal static class CostumeSewing
{
    public static void Build(Stage stage) => CostumePages.Open(stage, 3);
}

[Exhibit("costume-drawn", "Ten draws at once")]
internal static class CostumeDrawn
{
    public static void Build(Stage stage)
    {
        // Besides putting the shop on screen, this reads the tables and fills the records before
        // the result page opens.
        CostumePages.Open(stage, 0);
        var reward = new RewardInfo();
        // Nine items and the one costume below make ten draws. Even passes give Silk and odd ones
        // Whetstone, so there are five stacks of the first and four of the second, three in each.
        for (var i = 0; i < 9; i++) reward.consumeItems.Add(new t_consume_item { item_id = i % 2 == 0 ? CostumePages.Silk : CostumePages.Whetstone, count = 3 });
        reward.costumeItems.Add(new t_costume_equip_item { item_id = CostumePages.BakersHours });
        // The two callbacks do nothing, so the page's actions lead no further here.
        Global.UIManager.OpenUIScene<UICostumeGachaResultPage>()!.Init(reward, CostumePages.Ticket, static _ => { }, static () => { });
    }
}

[Exhibit("costume-styles", "The ladder of styles, with a step that can be taken")]
internal static class CostumeStyles
{
    public static void Build(Stage stage) => CostumePages.OpenLadder(stage);
}

[Exhibit("costume-gift", "What a step of the ladder gives, worn by the character")]
internal static class CostumeGift
{
    /// <summary>
    /// OpenLadder runs before the argument is looked up, so the costume table has been read when
    /// Map_ is asked for entry 5.
    /// </summary>
    public static void Build(Stage stage) => CostumePages.OpenLadder(stage).ShowGift(TBL.Costume.StyleLevelInfo.Map_[5]);
}

internal static class CostumePages
{
    /// <summary>
    /// These are item numbers of the game's tables, named here for the sample draw.
    /// </summary>
    public const int Ticket = 350003, Silk = 330007, Whetstone = 340001, BakersHours = 371111;

    public static void Open(Stage stage, int tab)
    {
        Start(stage).OpenUIScene<UICostumeGachaScene>()!.SetTab(tab);
    }

    public static UIDictionaryCostumeScene OpenLadder(Stage stage)
    {
        var screens = Start(stage);
        // This has to stand between Start, which prepares the player's records, and the opening of
        // the scene that shows the level.
        RecordHost.Player.costume_style = new t_costume_style { style_level = 3, style_exp = 44 };
        return screens.OpenUIScene<UIDictionaryCostumeScene>()!;
    }

    private static UIManager Start(Stage stage)
    {
        var screens = Missions.Start(stage);
        Bodies.Troupe.OpenBundles();
        Client.Read<TBL.Costume.Loader>();
        Client.Read<TBL.Shop.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.ExpTable.Loader>();
        SampleBag.Fill(3);
        // The costume records are set after the bag is filled, so nothing that Fill does can
        // replace them.
        RecordHost.Player.costume_inventory = [new t_costume_equip_item { item_id = 371011, item_uid = 9 }];
        RecordHost.Player.costume_gacha_fixed_count = [new t_costume_gacha_fixed_count { group_id = 2, gacha_id = 2, count = 13 }];
        // The last free draw lies two hours back by the game's clock, so the gap is the same
        // whenever the page is opened.
        RecordHost.Player.character.last_free_costume_gacha_date = NetworkDevice.Now.AddHours(-2);
        return screens;
    }
}
