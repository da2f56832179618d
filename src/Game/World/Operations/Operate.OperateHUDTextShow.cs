using UIExtension;

namespace Game;

public partial class Operate
{
    /// <summary>Shows a message over the world.</summary>
    [Authored]
    public sealed partial class OperateHUDTextShow : OperateItem
    {
        public int TextID;
        public float Duration = 1;

        /// <summary>Seconds of a blink; 0 for a steady text.</summary>
        public float Delay;

        public override void Do(TriggerBase? trigger, Commander? actor) => actor.Live()?.AddScreenMessageText(
            InGameTextMsgType.Game, TextExtension.GetMessageText(TextID), Duration, Delay, clearPrevTexts: false);
    }
}
