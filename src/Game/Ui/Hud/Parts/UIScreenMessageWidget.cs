namespace Game;

/// <summary>Lines over the world that tell something in passing, one place for each kind of message.</summary>
public partial class UIScreenMessageWidget : UIHUD
{
    /// <summary>By <see cref="InGameTextMsgType"/>.</summary>
    [Authored] private ScreenTextMessageInfo[] _screenTextMsgInfo = [];
    [Authored] private bool _useMessageBlink = true;

    /// <summary>How far the notice that is shown reaches down from the upper edge of the screen; 0 without one.</summary>
    internal float NoticeEdge => _screenTextMsgInfo[(int)InGameTextMsgType.Notice].LowerEdge;

    /// <summary>How far the lowest of both reaches down: that notice, or what a boss is about to do.</summary>
    internal float WarningEdge => MathF.Min(NoticeEdge, _screenTextMsgInfo[(int)InGameTextMsgType.State].LowerEdge);

    public void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts)
    {
        if ((int)type >= _screenTextMsgInfo.Length) return;
        var line = _screenTextMsgInfo[(int)type];
        if (clearPrevTexts) line.Clear();
        line.Add(new MessageText { text = text, lifeTime = sustainTime, blinkCycleTime = blinkCycleTime });
    }

    public void ClearAllAlarmTexts()
    {
        foreach (var line in _screenTextMsgInfo) line.Clear();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (var line in _screenTextMsgInfo) line.Init();
    }

    protected override void OnFrame()
    {
        foreach (var line in _screenTextMsgInfo)
        {
            line.UseBlink = _useMessageBlink;
            line.Update();
        }
        // Who fights with a full bag has to read what a boss is about to do.
        _screenTextMsgInfo[(int)InGameTextMsgType.State].StandBelow(NoticeEdge);
    }
}
