using Engine.Dialogue;
using UIExtension;

namespace Game;

/// <summary>Says a line in the conversation that is open, and goes on when the player has read it.</summary>
public sealed partial class QXSay : DialogueCommand
{
    private int _executionCount;

    public int MessageId;
    [Waiting("Nobody speaks aloud.")]
    public AudioClip? VoiceOverClip;
    public bool ShowAlways = true;

    /// <summary>How often the line is said when not always.</summary>
    public int ShowCount = 1;

    /// <summary>Goes on after the text that stands there.</summary>
    public bool ExtendPrevious;
    public bool FadeWhenDone = true;
    public bool WaitForClick = true;
    public bool StopVoiceover = true;
    public bool WaitForVO;

    private static QXSayDialog? Dialog => Global.UIManager.GetUI<UIConversationBox>()?.sayDialog.Live();

    protected override void OnEnter()
    {
        if (!ShowAlways && _executionCount >= ShowCount)
        {
            Continue();
            return;
        }
        _executionCount++;
        if (Dialog is not { } dialog)
        {
            Continue();
            return;
        }
        var text = Script.Fill(DialogueTag.Apply(DescriptionParser.Process(TextExtension.GetMessageText(MessageId))));
        dialog.Say(new SpokenLine(text)
        {
            Extends = ExtendPrevious,
            WaitsForTap = WaitForClick,
            Voice = VoiceOverClip,
            StopsVoice = StopVoiceover,
            WaitsForVoice = WaitForVO,
        }, FadeWhenDone, Continue);
    }

    protected override void OnStopped() => Dialog?.Stop();

    protected override void OnReset() => _executionCount = 0;
}
