/*
 * Shows one step of a boss in the popup's list: the kills it needs, its rewards and whether it was
 * paid.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>One step of a boss. What was paid is ticked.</summary>
public sealed partial class UIDictionaryBossKillRewarSlot : UIComponent
{
    private const int Defeated = 2000220;

    [Authored] private TextGraphic _descText = null!;
    [Authored] private RewardItemSlot[] _rewardItemArray = [];
    [Authored] private SceneObject _paid = null!;

    public void SetData(DictionaryData data, int index)
    {
        _descText.SetText(Defeated, data.Steps.Kills[index]);
        _rewardItemArray.Show(BossRewards.Of(data.Steps.Rewards[index]));
        // With NextStep 2, rows 0 and 1 are ticked and row 2 is still open.
        _paid.Show(index < data.NextStep);
    }
}
