namespace TBL.VIP;

/// <summary>How often a VIP level may chat; the arrays belong together.</summary>
[Sheet]
public sealed partial class ChatGrade
{
    [Key] public readonly short VIPLV;
    [Length(3)] public readonly eChatType[] ChatType; // the limited chat kinds
    [Length(3)] public readonly short[] ChatUseCount; // entry i: how many messages of kind i may be sent before the quota resets
    [Length(3)] public readonly short[] ChatUseCoolTime; // entry i: seconds that must pass between two messages of kind i
    public readonly short MacroPage; // the chat macro pages of the level
}
