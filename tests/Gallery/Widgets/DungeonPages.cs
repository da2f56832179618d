/*
 * Puts sample dungeon screens on a gallery stage: the page over a running dungeon with a fresh
 * drop message, and the result page after a win or a loss. The two result exhibits only describe
 * who fought and what was gained, using Who and Gain, and hand that to ShowResult. ShowResult
 * opens the dungeon page underneath, reads the tables, completes the result and shows it on top.
 */
using DB;
using DB.game;
using Game;
using MultiGame;
using OutGame;
using Shared;

namespace Gallery.Widgets;

[Exhibit("dungeon-page", "The page over a dungeon, and what a boss has left to whoever was quick")]
internal static class DungeonPage
{
    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UIDungeonHUD>(stage, gameMode: 201);
        var left = new RewardInfo { consumeItems = [new t_consume_item { item_id = 340002, count = 1 }] };
        page.GetChildHUD<UIPartsMsgGetStuff>(eHUDName.DungeonPartsMessage)!.SetPartsDropItem("The Sexton", left);
    }
}

[Exhibit("dungeon-won", "What a dungeon brought a party that plays it for the first time")]
internal static class DungeonWon
{
    public static void Build(Stage stage) => DungeonPages.ShowResult(stage, new BattleResultData
    {
        stats = [DungeonPages.Who(1, "Wick", eCharacterClassType.Varnoth, 48210, eRewardReasonType.DungeonDamageRanker), DungeonPages.Who(2, "Ottilie", eCharacterClassType.Nimsa, 20077, eRewardReasonType.DungeonRevivalRanker)],
        rewardInfo =
        [
            DungeonPages.Gain(eRewardReasonType.DungeonClear, 1540, eCostType.Gold, 2310), DungeonPages.Gain(eRewardReasonType.DungeonFirstClear, 2000, eCostType.BonusCash, 50),
            DungeonPages.Gain(eRewardReasonType.DungeonDamageRanker, 0, eCostType.Gold, 300),
        ],
    });
}

[Exhibit("dungeon-lost", "The end of a dungeon that was too much for one")]
internal static class DungeonLost
{
    public static void Build(Stage stage) =>
        DungeonPages.ShowResult(stage, new BattleResultData { GameResult = eGameResult.GameResult_Lose, stats = [DungeonPages.Who(1, "Wick", eCharacterClassType.Varnoth, 1820)], rewardInfo = [] });
}

internal static class DungeonPages
{
    /// <summary>
    /// The one item that Gain puts into a reward, so a party's potions grow with the number of
    /// gains.
    /// </summary>
    private const int Potion = 310001;

    /// <summary>
    /// Overwrites the battle type, elapsed time and reset time of the result it is given, so
    /// callers need not set them. The game result stays with the caller: DungeonLost sets it,
    /// DungeonWon leaves the default.
    /// </summary>
    public static void ShowResult(Stage stage, BattleResultData result)
    {
        WorldPages.Open<UIDungeonHUD>(stage, gameMode: 201);
        Client.Read<TBL.DungeonTable.Loader>();
        Client.Read<TBL.ExpTable.Loader>();
        (result.BattleType, result.BattleElapsedTime, result.resetGameTime) = (eWorldType.Dungeon, 214, NetworkDevice.Now.AddSeconds(20));
        Global.UIManager.OpenUIScene<UIDungeonResultPage>()!.Show(result);
    }

    /// <summary>
    /// The rank doubles as networkSceneId, so two players of one result need different ranks to
    /// have different ids. Without titles the title list is empty, not null.
    /// </summary>
    public static GameResultStat Who(int rank, string name, eCharacterClassType type, int damage, params eRewardReasonType[] titles) =>
        new() { rank = rank, networkSceneId = rank, name = name, class_type = type, level = 12, TotalDamage = damage, titleList = [.. titles] };

    /// <summary>
    /// Each gain also carries four potions. The three gains of DungeonWon add up to 1540 + 2000 + 0
    /// = 3540 experience, 2310 + 300 = 2610 gold, 50 bonus cash and 12 potions. The lists without
    /// content are empty, not null.
    /// </summary>
    public static RewardInfo Gain(eRewardReasonType reason, int experience, eCostType cost, int amount) => new()
    {
        rewardType = reason,
        addExp = experience,
        costList = [new CostInfo { type = cost, value = amount }],
        consumeItems = [new t_consume_item { item_id = Potion, item_uid = 1, count = 4 }],
        items = [],
        guardianUidList = [],
        costumeItems = [],
        titleIds = [],
    };
}
