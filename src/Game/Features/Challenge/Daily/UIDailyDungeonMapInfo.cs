using DB;
using Engine.UI;
using TBL.PveDailyDungeon;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>The task of an errand beside its map, and what it would bring if it ended now.</summary>
public sealed partial class UIDailyDungeonMapInfo : UIComponent
{
    [Authored] private TextGraphic textDungeoTitle = null!;
    [Authored] private TextGraphic textDungeonPlayDesc = null!;
    [Authored] private UIClassPoint classPoint = null!;
    [Authored] private RewardItemSlot[] rewardItemArray = [];

    private int _rewardOf = -1;

    public bool IsSet { get; private set; }

    public void Set(bool isActive)
    {
        Owner.SetActive(isActive);
        IsSet = isActive;
        _rewardOf = -1;
        if (!isActive || DailyDungeonManager.PlayData is not { } play) return;
        textDungeoTitle.SetText(play.Title, play.NeedLevel);
        textDungeonPlayDesc.Text = TaskOf(play);
        classPoint.Set();
    }

    /// <summary>What is to be done in a level.</summary>
    internal static string TaskOf(DungeonPlayInfo play) => play.DailyDungeonType == eDailyDungeonType.MagicLab
        ? TextExtension.GetMessageText(play.PlayDesc, BaseValue.Array_.FirstOrDefault()?.MagicLab_ObjectiveQuantity ?? 0)
        : TextExtension.GetMessageText(play.PlayDesc);

    /// <summary>Currencies first, then things, then what the class gets.</summary>
    internal static void ShowReward(IReadOnlyList<RewardItemSlot> slots, int rewardId) => slots.Show(FixedReward.Map_.TryGetValue(rewardId, out var reward)
        ? reward.Parts(RecordHost.Player.class_type, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem) : []);

    protected override void OnLateFrame()
    {
        if (!IsSet || DailyDungeonManager.PlayData is not { } play) return;
        // The errand may begin while one looks at the map.
        if (!classPoint.IsSet && DailyDungeonManager.InfoData is not null) classPoint.Set();
        if (classPoint.CurGradeCount is not (> 0 and var grade) || grade == _rewardOf) return;
        _rewardOf = grade;
        ShowReward(rewardItemArray, play.ClearReward.ElementAtOrDefault(DailyDungeonManager.MAX_GRADE - grade));
    }
}
