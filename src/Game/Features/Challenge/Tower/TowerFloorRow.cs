using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>One level in the result of a climb.</summary>
public sealed partial class TowerFloorRow : UIComponent
{
    [Authored] private Image _monster = null!;
    [Authored] private TextGraphic _floor = null!;
    [Authored] private TextGraphic _room = null!;
    [Authored] private SceneObject _won = null!;
    [Authored] private SceneObject _lost = null!;
    [Authored] private RewardItemSlot[] _rewards = [];

    public void Show(ChallengeTowerGameManager.TowerInfo info)
    {
        TowerTexts.ShowMonster(_monster, null, info.monsterList.FirstOrDefault());
        _floor.SetText(TowerTexts.Floor, info.floor);
        _room.Text = info.name;
        _won.SetActive(info.isComplete);
        _lost.SetActive(!info.isComplete);
        var cells = info.rewardInfo is { } reward ? RewardCell.Of(reward).ToArray() : [];
        foreach (var (i, slot) in _rewards.Index())
        {
            slot.Owner.SetActive(i < cells.Length);
            if (i < cells.Length) cells[i].ShowOn(slot);
        }
    }
}
