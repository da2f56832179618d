/*
 * Gives developers two ways to call monsters or things, page buttons and entries in the log
 * manager's extra menu. Both end in OpenSpawns, which opens one popup and tells it which of the
 * two to offer. The damage button starts or stops a routine that redraws the damage list each
 * second. The field _counting holds that routine, and null means that the list is off.
 */
using System.Collections;
using System.Drawing;
using Engine.UI;

namespace Game;

/// <summary>The page over the world in which developers try battles: it calls monsters and things.</summary>
public partial class UIBattleTestHUD : ModeBattlePage
{
    [Authored] private Button _btnSpawnMonster = null!;
    [Authored] private Button _btnSpawnProp = null!;
    [Authored] private Button _btnDamage = null!;

    /// <summary>Who has done how much damage so far.</summary>
    [Authored] private UIBattleStatusModule _status = null!;

    private Routine? _counting;

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnSpawnMonster.OnClick.Set(static () => OpenSpawns(isMonster: true));
        _btnSpawnProp.OnClick.Set(static () => OpenSpawns(isMonster: false));
        _btnDamage.OnClick.Set(ToggleStatus);
        Global.LogManager.Setting.OnDrawExtraMenuGUI += DrawInMenu;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // DrawInMenu is static: left subscribed to a setting that outlives the page, it would be
        // added again by the next page and draw each entry twice.
        if (Global.LogManager?.Setting.Live() is { } setting) setting.OnDrawExtraMenuGUI -= DrawInMenu;
    }

    public override void OnGameStart()
    {
        base.OnGameStart();
        // A second game start finds the component and leaves its test character as it was.
        if (GetComponent<IngameTester>() is null) Owner.AddComponent<IngameTester>().testPlayerCharacter = OwnPlayer.Current;
    }

    private void ToggleStatus()
    {
        if (_counting is null)
        {
            _counting = StartRoutine(ShowStatus());
            return;
        }
        // The routine stops before the module is left, or its next pass would enter the module
        // again.
        _counting.Stop();
        _counting = null;
        _status.OnExitModule();
    }

    private IEnumerator ShowStatus()
    {
        while (true)
        {
            // Entering again rebuilds the rows from the current sums.
            _status.OnEnterModule();
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>The log and the menu lie over the page's buttons.</summary>
    private static void DrawInMenu(ref RectangleF buttonRect, ref int buttonPosition)
    {
        if (Gui.Button(Global.LogManager.GetNextButtonRect(ref buttonRect, ref buttonPosition, forceMoveColumn: false), "Call\nMonsters")) OpenSpawns(isMonster: true);
        if (Gui.Button(Global.LogManager.GetNextButtonRect(ref buttonRect, ref buttonPosition, forceMoveColumn: false), "Call\nThings")) OpenSpawns(isMonster: false);
    }

    private static void OpenSpawns(bool isMonster) => Global.UIManager.OpenUI<UIMonsterSpawnPopup>(false)?.Init(isMonster);
}
