namespace Game;

/// <summary>Lines over the world that tell something in passing, one place for each kind of message.</summary>
public partial class UIScreenMessageWidget : UIHUD
{
    /// <summary>By <see cref="InGameTextMsgType"/>.</summary>
    [Authored] private ScreenTextMessageInfo[] _screenTextMsgInfo = [];
    [Authored] private bool _useMessageBlink = true;

    /// <summary>How far notices, and what a boss is about to do, reach down from the upper edge of the screen; 0 without any.</summary>
    internal float LowerEdge => MathF.Min(NoticeEdge, _screenTextMsgInfo[(int)InGameTextMsgType.State].LowerEdge);

    private float NoticeEdge => _screenTextMsgInfo[(int)InGameTextMsgType.Notice].LowerEdge;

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
