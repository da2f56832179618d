/*
 * Draws a place as taken, empty or locked. Each of the three public Show methods first sets the
 * looks through the private Show and then the buttons, so a slot can pass from any state to
 * another without keeping traces of the last.
 */
using Engine.UI;
using TBL.GuildTable;

namespace Game;

/// <summary>A place for an elite: in the guildhall, or on one side of the mine.</summary>
public sealed partial class GuildEliteSlotView : UIComponent
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _lock = null!;
    [Authored] private SceneObject _plus = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private Button _btn = null!;
    [Authored] private Button _unequipBtn = null!;

    /// <summary>Somebody stands here.</summary>
    public void ShowElite(EliteLevel level, Action onTap, Action onRemove)
    {
        Show(UIGuildEliteListSlot.NameOf(level), Palette.Soft, level, isLocked: false);
        _btn.OnClick.Set(onTap);
        _unequipBtn.Offer(true, onRemove);
    }

    public void ShowEmpty(string text, Action onTap)
    {
        Show(text, Palette.Quiet, null, isLocked: false);
        _btn.OnClick.Set(onTap);
        _unequipBtn.Show(false);
    }

    /// <summary>Says what opens it.</summary>
    public void ShowLocked(string text)
    {
        Show(text, Palette.Danger, null, isLocked: true);
        // A slot that was open before still has its old tap action, which must not work on a
        // locked place.
        _btn.OnClick.RemoveAll();
        _unequipBtn.Show(false);
    }

    public void SetSelected(bool isSelected) => _chosen.SetActive(isSelected);

    private void Show(string text, Color color, EliteLevel? elite, bool isLocked)
    {
        (_name.Text, _name.Color) = (text, color);
        _icon.Show(elite != null);
        if (elite != null) _icon.Sprite = Global.UIManager.GetIconSprite(elite.BossImageName, true);
        _lock.SetActive(isLocked);
        // The plus invites a choice, so it needs a place that is both unlocked and empty.
        _plus.SetActive(!isLocked && elite == null);
        // Each redraw clears the selection; call SetSelected(true) after showing, not before.
        SetSelected(false);
    }
}
