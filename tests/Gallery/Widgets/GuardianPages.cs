/*
 * Shows the guardian scene's first tabs, its result boxes and the detail and preview tips. Open is
 * the base for them all: it prepares the tables and a player with 16 guardians, opens the scene
 * and turns it to a tab. Raise goes on from there to choose a guardian and lay others beside it as
 * material. Make creates a single guardian record, both for the player's list and for the before
 * and after of a result.
 */
using DB;
using DB.game;
using Game;

namespace Gallery.Widgets;

[Exhibit("guardians", "The player's guardians, and all about one of them")]
internal static class GuardianInfoPage
{
    public static void Build(Stage stage) => GuardianPages.Open(stage, 0);
}

[Exhibit("guardian-growth", "Others join a guardian that is to grow")]
internal static class GuardianGrowthPage
{
    public static void Build(Stage stage) => GuardianPages.Raise<UIGuardianGrowthWidget>(stage, 1);
}

[Exhibit("guardian-teaching", "Others join a guardian that is to learn")]
internal static class GuardianTeachingPage
{
    public static void Build(Stage stage) => GuardianPages.Raise<UIGuardianEnchantWidget>(stage, 2);
}

[Exhibit("guardian-grown", "A guardian has grown")]
internal static class GuardianGrown
{
    public static void Build(Stage stage)
    {
        GuardianPages.Open(stage, 1);
        // Both records share uid and id, so they read as one guardian before and after: level 2
        // becomes 6, and the first passive goes from 0 to 1.
        Global.UIManager.OpenUI<UIGuardianGrowthResultWidget>(false)!.Init(GuardianPages.Make(1, 303, 2), GuardianPages.Make(1, 303, 6, 1), null);
    }
}

[Exhibit("guardian-learnt", "A guardian has learnt something")]
internal static class GuardianLearnt
{
    public static void Build(Stage stage)
    {
        GuardianPages.Open(stage, 2);
        // Here the level stays at 2 and only the passives differ, from 2 and 1 to 4 and 2.
        Global.UIManager.OpenUI<UIGuardianEnchantResultWidget>(false)!.Init(GuardianPages.Make(1, 303, 2, 2, 1), GuardianPages.Make(1, 303, 2, 4, 2), null);
    }
}

[Exhibit("guardian-details", "One guardian beside another")]
internal static class GuardianDetails
{
    public static void Build(Stage stage)
    {
        GuardianPages.Open(stage, 1);
        Global.UIManager.OpenGuardianDetailInfo(GuardianPages.Make(3, 304, 9, 3), GuardianPages.Make(1, 321, 4))!.SetTooltipPosition(new System.Numerics.Vector3(0.2f, 0.6f, 0));
    }
}

[Exhibit("guardian-preview", "A guardian that nobody has yet, at any of its levels")]
internal static class GuardianPreview
{
    public static void Build(Stage stage)
    {
        GuardianPages.Open(stage, 0);
        Global.UIManager.OpenGuardianPreview(new System.Numerics.Vector3(-0.3f, 0.6f, 0), 321);
    }
}

internal static class GuardianPages
{
    /// <summary>
    /// The position decides the rest of a guardian: uid is position + 1, and level and passive are
    /// worked out from it in Open. 301, 302, 311 and 321 occur twice, so the list holds doubles.
    /// Other exhibits rely on positions and uids, so add new kinds at the end.
    /// </summary>
    private static readonly int[] s_kinds = [304, 311, 302, 321, 313, 305, 301, 322, 311, 303, 321, 301, 312, 315, 302, 323];

    /// <summary>
    /// Replaces the player's money, guardians and cleared quests outright, so callers that want
    /// more must add it afterwards, as GuardianJoiningPages does.
    /// </summary>
    public static UIGuardianScene Open(Stage stage, int tab)
    {
        var screens = Missions.Start(stage);
        Client.Read<TBL.Guardian.Loader>();
        Client.Read<TBL.GameModeTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        // Looks up key 1 in the game mode table, which therefore has to be read first.
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[1];
        var player = RecordHost.Player;
        player.cost = [new t_cost { type = eCostType.Gold, value = 12300 }, new t_cost { type = eCostType.BonusCash, value = 140 }];
        // Levels run from 1 to 9 and the first passive from 0 to 2. Position 4, for example, gives
        // uid 5, kind 313, level 1 + 20 % 9 = 3 and passive 4 % 3 = 1.
        player.guardianList = [.. s_kinds.Select(static (kind, number) => Make((ulong)number + 1, kind, (byte)(1 + number * 5 % 9), (byte)(number % 3)))];
        // Index 4 is uid 5, the guardian that Raise selects, so the growth and teaching pages show
        // a locked one.
        player.guardianList[4].is_lock = true;
        player.guardianList[7].exploration_id = 1;
        player.guardianInfo = new t_guardian_info { equip_guardian_uid = 1 };
        player.quest_clear = [new t_quest_clear { quest_id = [103] }];
        Bodies.Troupe.OpenBundles();
        var page = screens.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(tab);
        return page;
    }

    /// <summary>
    /// T must be the widget that the tab really shows, or the cast throws. After uid 5 is selected,
    /// the first rare guardian is passed over and up to three of the next become material; with
    /// fewer, the page simply shows fewer.
    /// </summary>
    public static void Raise<T>(Stage stage, int tab) where T : GuardianRaisingWidget
    {
        var page = Open(stage, tab);
        ((T)page.Contents!).SelectGuardian(5, true);
        foreach (var guardian in RecordHost.Player.guardianList.Where(static guardian => guardian.grade == eGuardianGradeType.Rare).Skip(1).Take(3)) page.guardianMaterialList.AddMaterialItem(guardian);
    }

    /// <summary>
    /// Fills two passive levels whatever it is given: missing ones become 0 and those after the
    /// second are ignored. Make(1, 303, 6, 1) ends up with passives 1 and 0.
    /// </summary>
    public static t_guardian Make(ulong uid, int id, byte level, params byte[] passives) =>
        new() { guardian_uid = uid, id = id, level = level, exp = 20, passive_level = [passives.ElementAtOrDefault(0), passives.ElementAtOrDefault(1)] };
}
