namespace Game;

// What the page says in passing.
public partial class UIBaseBattlePage
{
    private UIScreenMessageWidget? Messages => GetChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage);

    public virtual void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts) =>
        Messages?.AddScreenMessageText(type, text, sustainTime, blinkCycleTime, clearPrevTexts);

    public void ClearAllAlarmTexts() => Messages?.ClearAllAlarmTexts();

    /// <summary>Shows a bar that runs empty in some seconds.</summary>
    public void AddProgressBar(float sustainTime) => GetChildHUD<ProgressBar>(eHUDName.ProgressBar)?.AddProgressBar(sustainTime);
}
