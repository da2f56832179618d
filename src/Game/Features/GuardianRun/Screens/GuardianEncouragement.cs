/*
 * Shows the number of players and the state of the guardian race, and opens the race page on the
 * tab that fits that state. OnFrame polls the race and rewrites the texts only when the state or
 * the whole second differs from what was last shown. A released pointer and the key both end in
 * OpenPage.
 */
using Engine.UI;
using MultiGame.GuardianRun;
using UIExtension;

namespace Game;

/// <summary>Tells how long one can still cheer guardians on, and leads to the page of the race.</summary>
public partial class GuardianEncouragement : UIComponent, IPointerDown, IPointerUp
{
    private const int SpectatorsText = 68500000, RunningText = 68500002, ChoosingText = 68500003;

    /// <summary>Those of the tabs, in their order.</summary>
    private static readonly int[] s_pages = [926000006, 926000007, 926000008];


    [Authored] private TextGraphic _playerCount_Text = null!;
    [Authored] private TextGraphic _encourageTime_Text = null!;
    [Authored] private SceneObject _encourageTimeEffect_Obj = null!;

    /// <summary>Names the page that opens.</summary>
    [Authored] private TextGraphic _page = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private Color _encourageTimer_TextColor = Color.White;
    private int _shownPlayers = -1;
    /// <summary>
    /// State -1 is there to differ from any real state, so the first frame with a race writes
    /// everything.
    /// </summary>
    private (eGuardianRunChannelState State, long Second) _shown = ((eGuardianRunChannelState)(-1), 0);

    private static GuardianFestivalGameManager? Race => UIGuardianFestival.Race;

    public void OnPointerDown(PointerEvent eventData) { }

    public void OnPointerUp(PointerEvent eventData) => OpenPage();

    protected override void OnCreated()
    {
        base.OnCreated();
        _encourageTimer_TextColor = _encourageTime_Text.Color;
        _encourageTimeEffect_Obj.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OpenPage();
        var state = Race.Live()?.ChannelState;
        var players = state?.PlayerCount ?? 0;
        if (players != _shownPlayers) _playerCount_Text.Text = TextExtension.GetText(SpectatorsText, _shownPlayers = players);
        // The player count has already gone to 0 by now; the other texts keep what they last
        // showed.
        if (state is null) return;
        var left = state.NextStepTime - NetworkDevice.Now;
        // The left side is read before the assignment on the right, so this compares the old value
        // with the new one and stores the new one in a single step. Floor makes 0.4 seconds 0 and
        // -0.4 seconds -1, so passing the deadline also counts as a change.
        if (_shown == (_shown = (state.State, (long)Math.Floor(left.TotalSeconds)))) return;
        var isOpen = state.State == eGuardianRunChannelState.ENCOURAGEMENT;
        var (text, isShort) = isOpen ? RaceTexts.OfTime(left, "00 : 00")
            : (TextExtension.GetText(state.State == eGuardianRunChannelState.SELECTING_RUNNERS ? ChoosingText : RunningText), false);
        _encourageTime_Text.Text = text;
        // OfTime never calls a negative time short, so the second test keeps the text red once the
        // time is over while cheering is still the state.
        _encourageTime_Text.Color = isShort || isOpen && left < TimeSpan.Zero ? Palette.Danger : _encourageTimer_TextColor;
        _encourageTimeEffect_Obj.SetActive(isOpen);
        _page.Text = TextExtension.GetText(s_pages[TabOf(state.State)]);
    }

    private static void OpenPage()
    {
        // The page is opened before the state is looked at, so it also opens without a race; only
        // the choice of the tab is then left out.
        if (Global.UIManager.OpenUIScene<UIGuardianFestival>(true) is not { } page || Race.Live()?.ChannelState is not { } state) return;
        page.SetTab(TabOf(state.State), true);
    }

    private static int TabOf(eGuardianRunChannelState state) => state switch
    {
        eGuardianRunChannelState.ENCOURAGEMENT => 0,
        eGuardianRunChannelState.RUNNING => 1,
        _ => 2,
    };
}
