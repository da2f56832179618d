/*
 * Builds the list of steps that the login works through, and runs none of the table reads itself.
 * ReadTables queues one step for each table through ReadTableInfo, then the level designs, then
 * two steps that use what the tables brought. Whoever runs the list has to keep that order, since
 * the last steps depend on rows read earlier.
 */
using Extensions;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>Adds what the login has to read, in its order: all tables, the level designs, and what is made of them.</summary>
    public bool ReadTables(ReadTableList list)
    {
        // Taken once, so that all steps read the same language even if Language changes while the
        // list is being worked through.
        var language = _language;
        // The step is named after the full name of the loader type, here
        // "TBL.AchievementTable.Loader". A new table needs a line in this block to be read at
        // login.
        Add<TBL.AchievementTable.Loader>();
        Add<TBL.AiInfoTable.Loader>();
        Add<TBL.BannedWords.Loader>();
        Add<TBL.BattleConditionTable.Loader>();
        Add<TBL.BossDictionary.Loader>();
        Add<TBL.Buff.Loader>();
        Add<TBL.ChatTable.Loader>();
        Add<TBL.ClientOnlyTable.Loader>();
        Add<TBL.ConstTable.Loader>();
        Add<TBL.ContentsPopup.Loader>();
        Add<TBL.ContentsTable.Loader>();
        Add<TBL.CostTable.Loader>();
        Add<TBL.CustomShortcutTable.Loader>();
        Add<TBL.Drop.Loader>();
        Add<TBL.DungeonTable.Loader>();
        Add<TBL.EffectInfoTable.Loader>();
        Add<TBL.EnumActiveBuff.Loader>();
        Add<TBL.EnumStat.Loader>();
        Add<TBL.ExpTable.Loader>();
        Add<TBL.GameModeTable.Loader>();
        Add<TBL.Guardian.Loader>();
        Add<TBL.GuardianTransform.Loader>();
        Add<TBL.GuildTable.Loader>();
        Add<TBL.HitSoundCombination.Loader>();
        Add<TBL.ItemDictionary.Loader>();
        Add<TBL.ItemEnchant.Loader>();
        Add<TBL.ItemEnchantEffect.Loader>();
        Add<TBL.ItemExtract.Loader>();
        Add<TBL.ItemGemSocket.Loader>();
        Add<TBL.ItemMake.Loader>();
        Add<TBL.ItemTable.Loader>();
        Add<TBL.ItemOptionOpen.Loader>();
        Add<TBL.ItemBuff.Loader>();
        Add<TBL.LoadingTable.Loader>();
        Add<TBL.Mail.Loader>();
        Add<TBL.Mercenary.Loader>();
        Add<TBL.MessagePopupTable.Loader>();
        Add<TBL.Message_AchieveMissionTitle.Loader>();
        Add<TBL.Message_Item.Loader>();
        Add<TBL.Message_MessagePopup.Loader>();
        Add<TBL.Message_NickName.Loader>();
        Add<TBL.Message_NonPCName.Loader>();
        Add<TBL.Message_Quest.Loader>();
        Add<TBL.Message_UI.Loader>();
        Add<TBL.MonsterLevelTable.Loader>();
        Add<TBL.MonsterTable.Loader>();
        Add<TBL.NPCTable.Loader>();
        Add<TBL.PathInfoTable.Loader>();
        Add<TBL.PlayerControlInfoTable.Loader>();
        Add<TBL.PlayerCreateTable.Loader>();
        Add<TBL.PlayerLevelTable.Loader>();
        Add<TBL.PlayerPassive.Loader>();
        Add<TBL.PlayerSkill.Loader>();
        Add<TBL.PlayerSkillLevel.Loader>();
        Add<TBL.PlayerTable.Loader>();
        Add<TBL.PotionTable.Loader>();
        Add<TBL.PropTable.Loader>();
        Add<TBL.PveVelmarch.Loader>();
        Add<TBL.PveChallengeTower.Loader>();
        Add<TBL.PvpCrimsonBattle.Loader>();
        Add<TBL.PvpHonorBattle.Loader>();
        Add<TBL.Quest.Loader>();
        Add<TBL.Reaction.Loader>();
        Add<TBL.ReferenceLevelTable.Loader>();
        Add<TBL.ReferenceMonsterTable.Loader>();
        Add<TBL.RevivalTable.Loader>();
        Add<TBL.RewardReferenceTable.Loader>();
        Add<TBL.RewardTable.Loader>();
        Add<TBL.Shop.Loader>();
        Add<TBL.GuildShop.Loader>();
        Add<TBL.Skill.Loader>();
        Add<TBL.SkillPageView.Loader>();
        Add<TBL.TargetApplyTable.Loader>();
        Add<TBL.Things.Loader>();
        Add<TBL.Title.Loader>();
        Add<TBL.UserRandomNickName.Loader>();
        Add<TBL.VIP.Loader>();
        Add<TBL.WorldMap.Loader>();
        Add<TBL.Costume.Loader>();
        Add<TBL.Trade.Loader>();
        Add<TBL.Ranking.Loader>();
        Add<TBL.AttendanceReward.Loader>();
        Add<TBL.Mission.Loader>();
        Add<TBL.ServerList.Loader>();
        Add<TBL.NPCShop.Loader>();
        Add<TBL.EventReward.Loader>();
        Add<TBL.Tutorial.Loader>();
        Add<TBL.PveDailyDungeon.Loader>();
        Add<TBL.EnumCrowdControl.Loader>();
        Add<TBL.EventBuffOperation.Loader>();
        Add<TBL.DevClientOnlyTable.Loader>();
        Add<TBL.GuardianRun.Loader>();
        Add<TBL.GuardianExploration.Loader>();
        Add<TBL.ItemConvert.Loader>();
        Add<TBL.EventCostDiscountOperation.Loader>();
        Add<TBL.TokenExchange.Loader>();
        // ReadAhead is called right here, while the list is being built, unlike the table reads,
        // which wait for their step. The step's own check only asks whether the designs have
        // arrived: it is false as long as LDList is null.
        list.Add(new ReadTableInfo("levelDesignData", () => _levelDesignData.LDList != null) { Ahead = _levelDesignData.ReadAhead(language, isResourceLoad: false) });
        // Comes after the BannedWords table. Begin has nothing to fetch beforehand, so its outer
        // function only hands back the one that does the work, in the same shape as the table
        // steps.
        list.Add(new ReadTableInfo("Bannwords", BannedWordsUtil.Init) { Begin = static () => static () => BannedWordsUtil.Init() });
        // Needs the constant tables, so it stays behind the table steps.
        list.Add("MAX_CONCURRENT_ASSET_ASYNC_LOADING", SetConcurrentLoads);
        // True means only that the steps were queued; a table that cannot be read shows when its
        // step runs.
        return true;

        // Passes on the captured language, and false so that the files are not taken from the
        // built-in resources.
        void Add<T>() where T : TBL.ILoader, new() => ReadTableInfo<T>(list, language, isResourceLoad: false);
    }

    /// <summary>A table without the value would let nothing be loaded any more.</summary>
    private static bool SetConcurrentLoads()
    {
        // A limit of 0 or less is not applied: the resource manager keeps the one it had, and the
        // step reports false. With 8 in the table, the limit becomes 8 and the step succeeds.
        var limit = eConstValue.MAX_CONCURRENT_ASSET_ASYNC_LOADING.GetConstValue();
        if (limit > 0) Global.ResourceManager.MAX_CONCURRENT_ASSET_ASYNC_LOADING = limit;
        return limit > 0;
    }
}
