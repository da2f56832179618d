/*
 * Draws one runner of the race with its odds, condition and cheering, and offers buttons that add
 * or take units. Show fills the whole card and also copes with no runner, which leaves the texts
 * empty and the buttons dead. The card keeps no count of its own: a press goes to the callback
 * with lane and units, and the owner answers through ShowAdded. ShowAddEncourageEffect has to come
 * after Show, which switches that effect off.
 */
using Engine.UI;
using UIExtension;
using RunnerInfo = Game.GuardianFestivalGameManager.GuardianRunnerInfo;

namespace Game;

/// <summary>A runner, how it feels today, and what the player has put and adds to it.</summary>
public sealed partial class RunnerCard : UIComponent
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _entryNumber = null!;

    /// <summary>Good, not bad, bad.</summary>
    [Authored] private SceneObject[] _conditions = [];
    [Authored] private Image _guardianIcon = null!;
    [Authored] private TextGraphic _winRatio = null!;
    [Authored] private TextGraphic _totalEncourageCount = null!;
    /// <summary>
    /// Units gathered but not yet sent, written by ShowAdded; the total above it comes from the
    /// runner's own record.
    /// </summary>
    [Authored] private TextGraphic _encourageAddCount = null!;
    [Authored] private Button _encourageSubstract = null!;
    [Authored] private Button _encourageAdd = null!;
    [Authored] private UIGuardianFestival_EncourageButton[] _amounts = [];
    [Authored] private SceneObject _noMessage = null!;

    /// <summary>The player has put something on it.</summary>
    [Authored] private SceneObject _activeEffect01 = null!;

    /// <summary>The player has just done so.</summary>
    [Authored] private SceneObject _activeEffect02 = null!;
    [Authored] private Image _laneColor = null!;

    /// <param name="runner">None while they are chosen.</param>
    /// <param name="add">Hears lane and units.</param>
    public void Show(RunnerInfo? runner, bool encourageEnable, Action<int, int> add)
    {
        _name.Text = runner is null ? "" : RaceTexts.NameOf(runner.tblGuardian);
        _entryNumber.Text = runner is null ? "" : $"{runner.entryNumber:00}";
        _winRatio.Text = runner is null ? "" : $"{runner.winRato:0.00}%";
        _totalEncourageCount.Text = runner is null ? "" : RaceTexts.OfUnits(runner.encourageTotalCount);
        // Condition n lights the object at index n - 1, so 1 lights the first; without a runner
        // the condition is null and none is lit.
        _conditions.Show(runner?.condition);
        _guardianIcon.Show(runner is not null);
        if (runner is not null) _guardianIcon.ShowSprite(Global.UIManager.GetIconSprite(runner.tblGuardian.IconResourcePath, true));
        _noMessage.Show(runner is null);
        // Comparing null with 0 gives false, so an empty card has no effect either.
        _activeEffect01.Show(runner?.encourageTotalCount > 0);
        _activeEffect02.Show(false);
        _laneColor.Show(runner is not null);
        // The lane's colour comes from the runner's body in the world. While that is not there,
        // the image keeps the colour it had.
        if (runner is not null && RaceTexts.ColorOf(runner) is { } color) _laneColor.Color = color;

        Offer(_encourageSubstract, -1);
        Offer(_encourageAdd, 1);
        foreach (var amount in _amounts) Offer(amount.button, amount.encourageAmount);

        void Offer(Button button, int units)
        {
            button.Interactable = runner is not null && encourageEnable;
            // The handler holds the runner of this very call, so Show must run again whenever
            // another runner takes the card; otherwise a press would go to the old lane.
            button.OnClick.Set(() =>
            {
                if (runner is not null) add(runner.laneNumber, units);
            });
        }
    }

    public void ShowAdded(int units, bool enoughCost) =>
        (_encourageAddCount.Text, _encourageAddCount.Color) = (units.ToString("N0"), enoughCost ? Palette.Cream : Palette.Danger);

    public void ShowAddEncourageEffect() => Utility.ResetActiveSelf(_activeEffect02, true);
}
