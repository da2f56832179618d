/*
 * Shows the remaining time in one of three labels, chosen by the kind of count. Init writes a time
 * without starting the count; Set starts it with _NORMAL. From then on OnLateFrame reads the time
 * from DailyDungeonManager, picks the kind and writes when the whole second has changed. At
 * END_TIME it closes itself, and NONE keeps later frames idle.
 */
using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>The time left in the daily dungeon, which looks more urgent towards the end.</summary>
public sealed partial class UITimeCount : UIComponent
{
    public BindTextControl? bindTextNormalTime;
    public BindTextControl? bindTextAlretTime;
    public BindTextControl? bindTextCountDown;

    /// <summary>Seconds left at which the display closes.</summary>
    public int END_TIME;

    /// <summary>Seconds left from which on only they are counted.</summary>
    public int COUNT_DOWN_TIME = 5;

    /// <summary>Seconds left below which the display warns.</summary>
    public int ALRET_TIME = 30;

    private BindTextControl? bindTextCurTime;
    private TimeCountType curTimeCountType;
    /// <summary>
    /// -1 means that the current label has not been written yet. SetTimeCount puts it back, so a
    /// newly shown label gets its text in the same frame, even within the same second.
    /// </summary>
    private int _secondsShown = -1;

    public enum TimeCountType
    {
        NONE = 0,
        _NORMAL = 1,
        _ALRET = 2,
        _COUNT_DOWN = 3,
    }

    public TimeCountType CurTimeCountType
    {
        get => curTimeCountType;
        set => SetTimeCount(value);
    }

    public void Init(TimeSpan ts)
    {
        Owner.SetActive(true);
        bindTextCurTime = bindTextNormalTime;
        Write(ts);
    }

    public void Set()
    {
        Owner.SetActive(true);
        SetTimeCount(TimeCountType._NORMAL);
    }

    public void Close()
    {
        HideAll();
        Owner.SetActive(false);
        SetTimeCount(TimeCountType.NONE);
    }

    protected override void OnLateFrame()
    {
        if (curTimeCountType == TimeCountType.NONE) return;
        var left = DailyDungeonManager.DailyDungeonTimeSpan;
        // Rounded down, so 5.9 seconds left already count as 5 and start the countdown by default.
        var seconds = (int)Math.Floor(left.TotalSeconds);
        SetTimeCount(KindFor(seconds));
        if (curTimeCountType == TimeCountType.NONE) Close();
        else if (seconds != _secondsShown) Write(left);
        _secondsShown = seconds;
    }

    /// <summary>
    /// The smallest limit is tested first, since a low number meets several. With limits of 0, 5
    /// and 30, 30 keeps the present kind, 29 gives _ALRET, 5 gives _COUNT_DOWN and 0 gives NONE.
    /// </summary>
    private TimeCountType KindFor(int seconds) =>
        seconds <= END_TIME ? TimeCountType.NONE
        : seconds <= COUNT_DOWN_TIME ? TimeCountType._COUNT_DOWN
        : seconds < ALRET_TIME ? TimeCountType._ALRET
        : curTimeCountType;

    private void SetTimeCount(TimeCountType type)
    {
        // OnLateFrame calls this every frame; leaving here keeps _secondsShown, without which the
        // text would be written each time.
        if (curTimeCountType == type) return;
        curTimeCountType = type;
        _secondsShown = -1;
        HideAll();
        bindTextCurTime = type switch
        {
            TimeCountType._NORMAL => bindTextNormalTime,
            TimeCountType._ALRET => bindTextAlretTime,
            TimeCountType._COUNT_DOWN => bindTextCountDown,
            _ => bindTextCurTime,
        };
        bindTextCurTime.Show(type != TimeCountType.NONE);
    }

    private void HideAll()
    {
        bindTextNormalTime.Show(false);
        bindTextAlretTime.Show(false);
        bindTextCountDown.Show(false);
    }

    private void Write(TimeSpan left)
    {
        if (bindTextCurTime == null) return;
        // The countdown shows bare seconds, 4.7 as "4"; the other kinds show minutes and seconds,
        // 65 seconds as "01:05".
        bindTextCurTime.CurText = curTimeCountType == TimeCountType._COUNT_DOWN
            ? left.Seconds.ToString(CultureInfo.InvariantCulture)
            : left.ToString(@"mm\:ss", CultureInfo.InvariantCulture);
    }
}
