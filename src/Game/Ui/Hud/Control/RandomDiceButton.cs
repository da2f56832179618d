/*
 * Asks the server for a dice roll when the button is pressed and posts the value to the local
 * chat. A roll starts only while no request is pending, the chat manager's rest time is over and
 * the level's channel has loaded. The gauge and the button's state are drawn anew each frame from
 * the chat manager's timer, which Tell restarts after posting.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Rolls a die and tells everybody near what it shows. Then it rests for a while.</summary>
public partial class RandomDiceButton : UIControlButtonInfo
{
    private const int ResultMessage = 20001000;

    /// <summary>The words for one to six.</summary>
    private static readonly int[] s_words = [100, 110, 120, 130, 140, 150];

    /// <summary>How much of the rest is still to come.</summary>
    [Authored] private Image cooltimeGage = null!;

    private Button _button = null!;

    /// <summary>The channel has not answered yet.</summary>
    private bool _isRolling;

    public void OnUseDice()
    {
        if (!_isRolling && Global.ChatManager.DiceRemainTime <= 0 && IsChannelReady) Roll().LeaveRunning();
    }

    protected override void OnStarted()
    {
        _button = Owner.EnsureComponent<Button>();
        _button.OnClick.Set(OnUseDice);
        ShowRest();
    }

    protected override void OnFrame() => ShowRest();

    protected override void OnDestroyed()
    {
        if (!_button) return;
        _button.Interactable = false;
        _button.OnClick.RemoveAll();
    }

    private static bool IsChannelReady => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is { IsChannelLoadingComplete: true };

    private async Task Roll()
    {
        // Set before the wait, so that further presses are turned away until the reply has come.
        _isRolling = true;
        await Requests.Ask(static server => server.RandomDice(), static reply => Tell(reply.outDiceValue), quiet: true);
        _isRolling = false;
    }

    private static void Tell(byte value)
    {
        // A 3 takes s_words[2], which is 120; a value outside one to six is written as a number,
        // which keeps the index in range.
        var word = value is >= 1 and <= 6 ? TextExtension.GetText(s_words[value - 1]) : NumberTexts.Of(value);
        Global.ChatManager.SendChattingMessage(TextExtension.GetMessageText(ResultMessage, OwnPlayer.Current?.displayName ?? "", word), eChatType.Local);
        Global.ChatManager.RefreshDiceTime();
    }

    private void ShowRest()
    {
        var (left, whole) = (Global.ChatManager.DiceRemainTime, Global.ChatManager.DiceCoolTime);
        // With 3 of 10 left the gauge is 0.3 full; a whole of zero is never divided by.
        cooltimeGage.FillAmount = left > 0 && whole > 0 ? left / whole : 0;
        _button.Interactable = left <= 0 && !_isRolling;
    }
}
