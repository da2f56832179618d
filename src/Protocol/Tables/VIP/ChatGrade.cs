namespace TBL.VIP;

/// <summary>How often a VIP level may chat; the arrays belong together.</summary>
[Sheet]
public sealed partial class ChatGrade
{
    [Key] public readonly short VIPLV;
    [Length(3)] public readonly eChatType[] ChatType;
    [Length(3)] public readonly short[] ChatUseCount;
    [Length(3)] public readonly short[] ChatUseCoolTime;
    public readonly short MacroPage;
}
