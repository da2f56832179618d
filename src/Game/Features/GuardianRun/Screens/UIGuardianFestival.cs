/*
 * Runs the race page: three tabs for cheering, status and results, under a head with the race
 * number, the state and the time left. A forced SetTab only presses the toggle; the toggle's
 * handler then calls SetTab again without force, and that call swaps the contents and starts the
 * chosen part. OnFrame compares what the head should show with what it shows and calls ShowHead on
 * a difference. Race is the one way in which this page and its neighbours reach the race's
 * manager.
 */
using DB.account;
using Engine.UI;
using MultiGame.GuardianRun;
using UIExtension;

namespace Game;

/// <summary>The page of the guardians' race: one cheers runners on, sees where they are, and what came of it.</summary>
public sealed partial class UIGuardianFestival : UIScene
{
    private const int RaceMode = 90000;
    private const int CheerTitle = 68500001, HoursText = 68500005, RaceText = 68500009, RunningTitle = 68500024, ChoosingTitle = 68500025;

    [Authored] private Toggle[] _mTabs = [];
    [Authored] private SceneObject[] _mContents = [];
    [Authored] private TextGraphic _encourateTimerTitle_Text = null!;
    [Authored] private TextGraphic _encourageTimer_Text = null!;
    [Authored] private TextGraphic _playIndex_Text = null!;
    [Authored] private TextGraphic _openTime_Text = null!;
    [Authored] private UIGuardianFestival_Encourage _encourageUI = null!;
    [Authored] private UIGuardianFestival_Status _statusUI = null!;
    [Authored] private UIGuardianFestival_Result _resultUI = null!;

    /// <summary>
    /// Stays -1 until the first SetTab, so OnEnabled leaves the cheering part alone before then.
    /// </summary>
    private int mCurTab = -1;
    private Color encourageTimer_TextColor = Color.White;

    /// <summary>What the head shows, so that it is written only when something changes.</summary>
    private (bool IsOpen, eGuardianRunChannelState State, int Race, long Second)? _shown;

    internal static GuardianFestivalGameManager? Race => Level.Instance.Live()?.GetGameMgr<GuardianFestivalGameManager>().Live();

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <param name="bForce">Presses the tab anew, also when it is open.</param>
    public void SetTab(int nTab, bool bForce)
    {
        mCurTab = nTab;
        if (bForce)
        {
            // Contents are not swapped here but in the toggle's handler, which comes back with
            // bForce false. Passing true from that handler would press the toggle over and over.
            Utility.IsOnForce(_mTabs[nTab], true);
            return;
        }
        for (var i = 0; i < _mContents.Length; i++) _mContents[i].SetActive(i == mCurTab);
        switch (nTab)
        {
            case 0: _encourageUI.Init(); break;
            case 1: _statusUI.Init(); break;
            case 2: _resultUI.Init(); break;
        }
    }

    public override void SetTab(int index) => SetTab(index, true);

    public void OnBackButton()
    {
        // The cheering part gets the first say: if its question is open, going back closes only
        // that and the page stays.
        if (mCurTab == 0 && _encourageUI.OnBackButton()) return;
        Global.UIManager.CloseScene(true, true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnBackButton);
        // Keeps the authored colour, to return to it after the countdown has been red.
        encourageTimer_TextColor = _encourageTimer_Text.Color;
        for (var i = 0; i < _mTabs.Length; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and all handlers would
            // see its final value, which is past the last tab.
            var tab = i;
            _mTabs[i].OnValueChanged.Set(isOn =>
            {
                // The toggle that goes off reports too; only the one that goes on may choose the
                // tab.
                if (isOn) SetTab(tab, false);
            });
        }
        SetTab(0, true);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The purse may have changed while the page was hidden. Only amounts and colours are
        // renewed, so the units gathered so far stay.
        if (mCurTab == 0) _encourageUI.SetEncourageCostValue();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Ingame.UpdateGameModeActivate(null);
        var isOpen = Ingame.IsGameModeActivate(RaceMode);
        // The mode is open but the race has not told its state yet, so the head stays as it is
        // until it does.
        if (isOpen && Race.Live()?.ChannelState is null) return;
        // While the mode is closed the state is dropped even if a race still has one, and ShowHead
        // then writes the opening hours.
        var state = isOpen ? Race!.ChannelState : null;
        var left = state is null ? TimeSpan.Zero : state.NextStepTime - NetworkDevice.Now;
        // While closed, the time left is zero and these values stand still, so the hours are
        // written once and not at every frame. While open, the whole second makes the head change
        // once a second.
        var shown = (isOpen, state?.State ?? default, state?.PlayIndex ?? 0, (long)Math.Floor(left.TotalSeconds));
        if (shown == _shown) return;
        _shown = shown;
        ShowHead(state, left);
    }

    private void ShowHead(ChannelStateInfoBase? state, TimeSpan left)
    {
        _openTime_Text.Show(state is null);
        _playIndex_Text.Show(state is not null);
        _encourateTimerTitle_Text.Show(state is not null);
        // The countdown is seen only while cheering is open, though its text is written in the
        // other states as well.
        _encourageTimer_Text.Show(state?.State == eGuardianRunChannelState.ENCOURAGEMENT);
        if (state is null)
        {
            _openTime_Text.Text = HoursOf(Ingame.GameModeActivate.Find(static mode => mode.game_mode_id == RaceMode));
            return;
        }
        _playIndex_Text.Text = TextExtension.GetText(RaceText, state.PlayIndex);
        _encourateTimerTitle_Text.Text = TextExtension.GetText(state.State switch
        {
            eGuardianRunChannelState.ENCOURAGEMENT => CheerTitle,
            eGuardianRunChannelState.SELECTING_RUNNERS => ChoosingTitle,
            _ => RunningTitle,
        });
        var (text, isShort) = RaceTexts.OfTime(left, "-");
        (_encourageTimer_Text.Text, _encourageTimer_Text.Color) = (text, isShort ? Palette.Danger : encourageTimer_TextColor);
    }

    private static string HoursOf(t_game_mode? mode)
    {
        var lines = new List<string>();
        // Hours are paired by position, and a surplus in the longer list is dropped. A negative
        // start or end skips its pair. The end hour itself still belongs to the opening time,
        // hence the + 1: 20 and 21 are written as 20:00 to 22:00.
        foreach (var (start, end) in (mode?.start_hours ?? []).Zip(mode?.end_hours ?? []))
            if (start >= 0 && end >= 0) lines.Add(TextExtension.GetText(HoursText, $"{start:00}", "00", $"{end + 1:00}", "00"));
        return string.Join('\n', lines);
    }
}
