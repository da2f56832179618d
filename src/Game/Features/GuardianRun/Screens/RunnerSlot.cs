/*
 * Fills one entry for a runner, used both in lists and as the card of the camera view. The effect,
 * the mark and the two buttons are optional, so one class serves layouts that lack them. Show
 * takes all it needs from the runner and the arguments and stores nothing.
 */
using Engine.UI;
using UIExtension;
using RunnerInfo = Game.GuardianFestivalGameManager.GuardianRunnerInfo;

namespace Game;

/// <summary>A runner in the list of those who are on their way, or the one that the camera follows.</summary>
public sealed partial class RunnerSlot : UIComponent
{
    [Authored] private TextGraphic _guardianName = null!;
    [Authored] private TextGraphic _encourageCount = null!;
    [Authored] private TextGraphic _entryNumber = null!;
    [Authored] private Image _entryNumberColor = null!;
    [Authored] private Image _guardianIcon = null!;

    /// <summary>Good, not bad, bad.</summary>
    [Authored] private SceneObject[] _conditions = [];
    [Authored] private SceneObject? _encouragedEffect;
    [Authored] private Button? _selectBtn;
    [Authored] private SceneObject? _selected;

    /// <summary>Lets the camera follow it.</summary>
    [Authored] private Button? _cameraTarget;

    public void Show(RunnerInfo runner, bool isSelected = false, Action? select = null, Action? follow = null)
    {
        _guardianName.Text = RaceTexts.NameOf(runner.tblGuardian);
        _encourageCount.Text = RaceTexts.OfUnits(runner.encourageTotalCount);
        _entryNumber.Text = NumberTexts.Of(runner.entryNumber);
        // While the runner has no body in the world there is no colour, and the image keeps its
        // last one.
        if (RaceTexts.ColorOf(runner) is { } color) _entryNumberColor.Color = color;
        _guardianIcon.ShowSprite(Global.UIManager.GetIconSprite(runner.tblGuardian.IconResourcePath, true));
        _conditions.Show(runner.condition);
        _encouragedEffect.Show(runner.encourageTotalCount > 0);
        // Left out, isSelected is false and clears the mark, so a list has to pass it again at
        // each refresh.
        _selected.Show(isSelected);
        // Without a callback the button is not touched, and a handler set by an earlier call stays
        // on it.
        if (select is not null) _selectBtn.Live()?.OnClick.Set(select);
        if (follow is not null) _cameraTarget.Live()?.OnClick.Set(follow);
    }
}
