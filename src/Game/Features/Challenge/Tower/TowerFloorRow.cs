/*
 * Fills one row of the climb's result from a floor number and its TowerInfo, with TowerTexts
 * supplying the monster and the floor text.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>One level in the result of a climb.</summary>
public sealed partial class TowerFloorRow : UIComponent
{
    private const int NotReached = 67000008;

    [Authored] private Image _monster = null!;
    [Authored] private TextGraphic _floor = null!;
    [Authored] private TextGraphic _room = null!;
    [Authored] private SceneObject _won = null!;
    [Authored] private SceneObject _lost = null!;
    [Authored] private RewardItemSlot[] _rewards = [];

    /// <param name="info">Null for a level that the climb has not come to.</param>
    public void Show(int floor, ChallengeTowerGameManager.TowerInfo? info)
    {
        TowerTexts.ShowMonster(_monster, null, info?.monsterList.FirstOrDefault() ?? 0);
        _floor.SetText(TowerTexts.Floor, floor);
        _room.Text = info?.name ?? TextExtension.GetText(NotReached);
        // Null matches neither this pattern nor the next, so a level not reached shows neither
        // mark.
        _won.SetActive(info is { isComplete: true });
        _lost.SetActive(info is { isComplete: false });
        var cells = info?.rewardInfo is { } reward ? RewardCell.Of(reward).ToArray() : [];
        // The slots are fixed in number: with four slots and two cells the last two are hidden,
        // and cells beyond the last slot are not shown.
        foreach (var (i, slot) in _rewards.Index())
        {
            slot.Owner.SetActive(i < cells.Length);
            if (i < cells.Length) cells[i].ShowOn(slot);
        }
    }
}
