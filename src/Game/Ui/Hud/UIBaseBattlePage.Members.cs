/*
 * Answers screen message requests with Unbuilt.Tell() alone, unless a derived page overrides it.
 */
namespace Game;

public partial class UIBaseBattlePage
{
    public virtual void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts) => Unbuilt.Tell();
}
