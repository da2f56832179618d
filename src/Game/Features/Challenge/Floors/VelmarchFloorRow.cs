/*
 * Draws one floor of the lobby's column: its state, its boss and a single reward. Show sets every
 * mark on or off from FloorRules and the given selection, so a row can be filled again with
 * another floor; a click only goes back to the lobby through onClick.
 */
using DB;
using Engine.UI;
using TBL.PveVelmarch;
using TBL.RewardTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>One floor in the column of all.</summary>
public sealed partial class VelmarchFloorRow : UIComponent
{
    internal const int FloorText = 43000060;

    private const float SecondsOfName = 2;

    [Authored] private TextGraphic _floor = null!;
    [Authored] private SceneObject _challenge = null!;
    [Authored] private SceneObject _selected = null!;
    [Authored] private SceneObject _lock = null!;
    [Authored] private SceneObject _complete = null!;

    /// <summary>Whose floor it is. A press tells the name.</summary>
    [Authored] private Image _boss = null!;
    [Authored] private Button _bossButton = null!;
    [Authored] private RewardItemSlot _reward = null!;
    [Authored] private Button _button = null!;

    public void Show(Floor floor, bool isSelected, Action onClick)
    {
        // With 7 as the highest floor, 8 is the challenge, 9 and above are locked, and 1 to 7
        // carry neither mark.
        var next = FloorRules.Highest + 1;
        _floor.SetText(FloorText, floor.ID);
        _challenge.SetActive(floor.ID == next);
        _selected.SetActive(isSelected);
        _lock.SetActive(floor.ID > next);
        _complete.SetActive(FloorRules.MarkOf(floor.ID) != eVelmarchReward.None);
        // Takes the monster at the first place marked as boss. Without such a mark the index is
        // -1, which gives ID 0 rather than an error, and a missing row hides the picture.
        ShowBoss(MonsterRow.Map_.GetValueOrDefault(floor.MonsterID.ElementAtOrDefault(Array.IndexOf(floor.IsBoss, true))));
        // Show works on an array of slots, so the single one is wrapped; only the first part of
        // the listed kinds is taken.
        RewardItemSlot[] slots = [_reward];
        slots.Show(FloorRules.RewardOf(floor)?.Parts(RecordHost.Player.class_type, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Experience).Take(1) ?? []);
        _button.OnClick.Set(onClick);
    }

    private void ShowBoss(MonsterRow? boss)
    {
        _boss.Show(boss is not null);
        if (boss is null) return;
        _boss.Sprite = Global.UIManager.GetIconSprite(boss.DisplayIconSprite_path, true);
        _bossButton.OnClick.Set(() => Global.UIManager.OpenBaseTooltip(_boss.Transform.Position, "", TextExtension.GetText(boss.Name), SecondsOfName));
    }
}
