/*
 * Opens the skill page for a made-up character, in three exhibits: the list, the second tab and
 * the preview. All go through Open, which starts the client, reads the tables, fills the player's
 * record and opens the page last. Each exhibit picks a class and then acts on the page returned.
 */
using DB;
using DB.game;
using Gallery.Widgets;
using Game;

namespace Gallery.Skills;

internal static class SkillPages
{
    [Exhibit("skills", "All skills of a character, and what their next levels take")]
    internal static class List
    {
        public static void Build(Stage stage) => Open(stage, eCharacterClassType.Varnoth);
    }

    [Exhibit("skill-sets", "What a character uses by itself")]
    internal static class Sets
    {
        public static void Build(Stage stage) => Open(stage, eCharacterClassType.Kesso).SetTab(1);
    }

    [Exhibit("skill-preview", "A skill on its stage")]
    internal static class Preview
    {
        /// <summary>
        /// The HUD layer is found through the first UIMainWidget, so one must exist by then.
        /// </summary>
        public static void Build(Stage stage)
        {
            Open(stage, eCharacterClassType.Nimsa).OpenSkillPreview();
            // The stage is drawn behind the interface.
            Engine.Scenes.FindComponents<UIMainWidget>()[0].GetParentLayer(EUILayer.HUD)!.Owner.SetActive(false);
        }
    }

    /// <summary>
    /// Order matters: the client first, then bundles and tables, then the player, whose look is
    /// taken from a table, and the page at the end. The page is assumed to open, as callers use it
    /// without a check.
    /// </summary>
    private static UISkillPage Open(Stage stage, eCharacterClassType wearer)
    {
        Client.Start(stage);
        Bodies.Troupe.OpenBundles();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.PlayerCreateTable.Loader>();
        Client.Read<TBL.PlayerLevelTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.PlayerSkill.Loader>();
        Client.Read<TBL.PlayerSkillLevel.Loader>();
        Client.Read<TBL.PlayerPassive.Loader>();
        Client.Read<TBL.Skill.Loader>();
        Client.Read<TBL.Buff.Loader>();
        Client.Read<TBL.VIP.Loader>();
        Client.Read<TBL.MonsterTable.Loader>();
        Client.Read<TBL.EffectInfoTable.Loader>();
        Client.Read<TBL.ContentsTable.Loader>();
        Global.IsInGame = true;
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (wearer, 12);
        // Integer division drops the last two digits of the class value, and the skill ids follow
        // from the rest: a class value of 10100 would give 101, skills 102 and 103 and passive
        // 152.
        var first = (int)wearer / 100;
        player.skillList = [new t_skill_info { id = first + 1, level = 3 }, new t_skill_info { id = first + 2, level = 1 }];
        player.passiveList = [new t_passive_info { id = first + 51, level = 1 }];
        player.skillAutoSetInfoList = [new t_skill_auto_set_info { type = eSkillAutoSetType.PVE }];
        // Puts the first learned skill in the first slot of the PVE set, so the set isn't empty.
        player.skillAutoSetInfoList[0].id[0] = first + 1;
        player.cost.Add(new t_cost { type = eCostType.Gold, value = 1200 });
        // First throws if the class has no hair row, so a class used here needs one in the
        // customizing table.
        player.customizing.hair = TBL.PlayerTable.Customizing.Array_.First(row => row.ClassType == wearer && row.PartType == eCharacterCustomizingPartType.Hair).index;
        return Global.UIManager.OpenUIScene<UISkillPage>()!;
    }
}
