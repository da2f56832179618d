/*
 * Shows what a row of repeated runs came to: levels, experience, number of runs and rewards. Show
 * reads the totals from DungeonGameManager and the player's present state from RecordHost, so it
 * has to come before those totals are cleared. OnConfirm closes the popup and hands control back
 * to the caller.
 */
using DB;
using Engine.UI;
using UIExtension;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Game;

/// <summary>Sums up a row of runs through a dungeon.</summary>
public sealed partial class UIAutoRepeatResultPopup : UIPopup
{
    private const int Completed = 68000080;
    private const double MostShown = 99.99;

    [Authored] private SceneObject _levelUpInfo_Obj = null!;
    [Authored] private TextGraphic _autoRepeatResultPrevLevel_Text = null!;
    [Authored] private TextGraphic _autoRepeatResultCurrLevel_Text = null!;
    [Authored] private SceneObject _currentLevelInfo_Obj = null!;
    [Authored] private TextGraphic _currentLevel_Text = null!;
    [Authored] private TextGraphic _autoRepeatResultExpRatio_Text = null!;
    [Authored] private TextGraphic _autoRepeatResultCompleteCount_Text = null!;
    [Authored] private RewardSummary _rewards = null!;
    [Authored] private Button _autoRepeatResultConfirm_Button = null!;

    /// <summary>
    /// Null when nothing is to follow, and again once it has been taken.
    /// </summary>
    private Action? _onConfirm;

    /// <param name="onConfirm">Follows when the player has read it.</param>
    public void Show(Action? onConfirm)
    {
        _onConfirm = onConfirm;
        var (before, now) = (DungeonGameManager.AutoRepeatStartLevel, (int)RecordHost.Player.character.level);
        // Just one of the two panels is visible: the rise from one level to another, or the single
        // level if both are equal.
        _levelUpInfo_Obj.SetActive(before != now);
        _currentLevelInfo_Obj.SetActive(before == now);
        _autoRepeatResultPrevLevel_Text.Text = LevelOf(before);
        _autoRepeatResultCurrLevel_Text.Text = _currentLevel_Text.Text = LevelOf(now);
        // The percent sign in the format multiplies by 100, so ShareOfLevel has to return a
        // fraction: 0.5 becomes 50%.
        _autoRepeatResultExpRatio_Text.Text = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"EXP {ShareOfLevel():0.##%}");
        _autoRepeatResultCompleteCount_Text.SetText(Completed, DungeonGameManager.AutoRepeatCompleteCount);
        _rewards.Show(DungeonGameManager.AutoRepeatRewardList);
        _autoRepeatResultConfirm_Button.OnClick.Set(OnConfirm);
    }

    /// <summary>The way back, too.</summary>
    public void OnConfirm()
    {
        // Taken out and cleared before closing, so a second confirmation does not run it again,
        // and a callback that calls Show keeps the new one it sets.
        var then = _onConfirm;
        _onConfirm = null;
        OnClose(true);
        then?.Invoke();
    }

    /// <summary>0 at the last level, which leads nowhere.</summary>
    internal static double ShareOfLevel()
    {
        var player = RecordHost.Player;
        // The 1 counts both ends of the range: with 100 to 199 and 150 points, 50 / 100 gives 0.5.
        // A level without a row gives 0.
        return Array.Find(LevelRow.Array_, row => row.ClassType == player.class_type && row.Level == player.character.level) is not { } row ? 0
            : Math.Clamp((double)(player.exp.value - row.MinExp) / (row.MaxExp - row.MinExp + 1), 0, MostShown);
    }

    private static string LevelOf(int level) => StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), level);
}
