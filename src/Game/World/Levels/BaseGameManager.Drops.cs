using System.Numerics;
using DB;
using DB.game;
using OutGame;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Game;

// What a monster, a box or an event gives the player.
public partial class BaseGameManager
{
    private const int StyleLevelUpTitle = 2010080;

    /// <summary>Shows what was gained, and of which contents the player hears for the first time.</summary>
    public virtual void OnDropReward(int monsterId, int sceneId, RewardInfo reward)
    {
        _contentsNotiIdList.Clear();
        CheckitemDrop(sceneId, reward);
        CheckReward(reward);
        CheckExp(reward);
        CheckContentNotiPopup(_contentsNotiIdList);
        if (reward.consumeItems.Count > 0) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MakeCostumeUpdate);
    }

    /// <summary>Shows what a battle gave, or a quest or mission once the player has accepted it.</summary>
    public void TakeReward(RewardInfo reward)
    {
        _contentsNotiIdList.Clear();
        if (LocalPlayer is { } player) CheckitemDrop(player.NetworkSceneId, reward);
        CheckExp(reward);
        CheckContentNotiPopup(_contentsNotiIdList);
    }

    /// <summary>Puts the numbers of a level in the place of the last one's, if there is such a level.</summary>
    protected static void TakeLevel(Commander character, int level)
    {
        if (FindLevel(character.characterClass, level) is { } row) CharacterInfoHelper.UpdateLevelTableInfo(character, row);
    }

    /// <summary>Lets everybody around see that a character has reached a new level.</summary>
    protected static void Celebrate(Commander character)
    {
        if (character.IsRender) Global.RecycleManager.GetInstance("Effects/FX_LevelUp", character.TF.Position, Quaternion.Identity, null, activate: true);
    }

    /// <summary>The items fly to the player from what left them.</summary>
    private void CheckitemDrop(int sceneId, RewardInfo reward)
    {
        if (Global.UIManager.FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop) is not { } drops) return;
        if (reward.items.Count > 0) drops.SetEquipItemData(reward.items, sceneId);
        if (reward.consumeItems.Count > 0) drops.SetConsumeItemData(reward.consumeItems, sceneId);
        if (reward.costList.Exists(static cost => cost.type == eCostType.Gold)) drops.SetGoldTrailEffect(sceneId);
        if (reward.items.Count + reward.consumeItems.Count == 0) return;
        foreach (var item in reward.items) NoteContents(item.GetConentsPopupGroup());
        foreach (var item in reward.consumeItems) NoteContents(item.GetConentsPopupGroup());
        Global.UIManager.OnChangeItemCount();
    }

    private static void CheckReward(RewardInfo reward)
    {
        switch (reward.rewardType)
        {
            case eRewardReasonType.ItemRandomGuardianBox:
                Global.UIManager.OpenUI<UICommonGuardianRewardPopup>(false)?.InitRewardList(reward);
                break;
            case eRewardReasonType.ItemRandomNormalBox or eRewardReasonType.BossDictionary or eRewardReasonType.StyleLevelUp
                or eRewardReasonType.VIPAttainReward or eRewardReasonType.ItemDictionary or eRewardReasonType.ShopPackage:
                if (Global.UIManager.OpenUI<UICommonRewardPopup>(false) is not { } popup) break;
                popup.InitRewardList(reward);
                if (reward.rewardType == eRewardReasonType.StyleLevelUp) popup.SetTitle(StyleLevelUpTitle);
                break;
        }
    }

    private void CheckExp(RewardInfo reward)
    {
        if (Global.UIManager.FindChildHUD<ExpInfoWidget>(eHUDName.ExpInfo) is { } bar)
        {
            bar.OnChangeExp();
            bar.ShowGained(reward.addExp);
        }
        Global.UIManager.OnChangeExp();
        if (reward.levelUp <= 0) return;
        if (LocalPlayer is { } player)
        {
            // Who has gone elsewhere before he accepted it came there with his new level.
            var reached = Math.Min(player.Stat.level + reward.levelUp, RecordHost.Player.character.level);
            TakeLevel(player, reached);
            Celebrate(player);
            for (var level = reached - reward.levelUp + 1; level <= reached; level++) NoteContents(FindLevel(player.characterClass, level)?.ContentsPopupGroup ?? 0);
        }
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, reward.levelUp);
        Global.AnalyticsManager.CustomEvent("LevelUp", RecordHost.Player.character.level);
    }

    private void NoteContents(int group)
    {
        if (group > 0 && !_contentsNotiIdList.Contains(group)) _contentsNotiIdList.Add(group);
    }

    private static LevelRow? FindLevel(eCharacterClassType type, int level) => Array.Find(LevelRow.Array_, row => row.ClassType == type && row.Level == level);
}
