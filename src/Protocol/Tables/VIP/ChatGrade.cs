namespace TBL.VIP;

/// <summary>How often a VIP level may chat; the arrays belong together.</summary>
[Sheet]
public sealed partial class ChatGrade
{
    [Key] public readonly short VIPLV;
    /// <summary>The limited chat kinds.</summary>
    [Length(3)] public readonly eChatType[] ChatType;
    /// <summary>Entry i: how many messages of kind i may be sent before the quota resets.</summary>
    [Length(3)] public readonly short[] ChatUseCount;
    /// <summary>Entry i: seconds that must pass between two messages of kind i.</summary>
    [Length(3)] public readonly short[] ChatUseCoolTime;
    /// <summary>The chat macro pages of the level.</summary>
    public readonly short MacroPage;
}
