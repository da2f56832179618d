/*
 * Runs the sign that tells of the repetition and the button that ends or resumes it. A tap asks a
 * question first; only the player's consent changes the state in DungeonGameManager and then the
 * texts.
 */
using Engine.UI;
using UIExtension;

namespace Game;

// While a dungeon repeats by itself, the page says so and lets the player end it.
public partial class UIDungeonHUD
{
    private const int Repeating = 68000030, LastTime = 68000040, Stop = 68000050, GoOn = 100028, StopQuestion = 17000000, GoOnQuestion = 17000010;

    [Authored] private SceneObject? autoRepeatObj;
    [Authored] private TextGraphic? autoRepeatOnOffMsgTxt;
    [Authored] private Button? autoRepeatOnOffBtn;
    [Authored] private TextGraphic? autoRepeatOnOffBtnTxt;

    public void SetActivateAutoRepeat(bool bActive)
    {
        if (!autoRepeatObj) return;
        // The caller's wish is not enough: without a running repetition the sign stays hidden.
        autoRepeatObj.SetActive(bActive && DungeonGameManager.AutoRepeatOn);
        if (!autoRepeatObj.Active) return;
        Say(Repeating, Stop);
        autoRepeatOnOffBtn.Live()?.OnClick.Set(OnClick_AutoRepeatOnOff);
    }

    public void OnClick_AutoRepeatOnOff()
    {
        // The two texts handed over describe the state after the change: once the stop is agreed
        // to, the message is LastTime and the button offers GoOn.
        if (DungeonGameManager.AutoRepeatStopped) Ask(GoOnQuestion, DungeonGameManager.CancelStopAutoRepeat, Repeating, Stop);
        else Ask(StopQuestion, DungeonGameManager.StopAutoRepeat, LastTime, GoOn);
    }

    private void Ask(int question, Action change, int message, int button)
    {
        var popup = Global.UIManager.OpenMsgPopup(question, null, () =>
        {
            change();
            Say(message, button);
        });
        // Registered so that the question does not outlive the page that asked it.
        Global.UIManager.RegistMsgPopupCloseWhenUIHide(popup);
    }

    private void Say(int message, int button)
    {
        if (autoRepeatOnOffMsgTxt) autoRepeatOnOffMsgTxt.SetText(message);
        if (autoRepeatOnOffBtnTxt) autoRepeatOnOffBtnTxt.SetText(button);
    }
}
