/*
 * Rows keyed by a short ID, listed with EtcChatSetting in the Loader; ReportNotiAction has a
 * declared length of two, other columns hold single values.
 */
namespace TBL.ChatTable;

/// <summary>What repeated chat reports lead to.</summary>
[Sheet]
public sealed partial class Report
{
    [Key] public readonly short ID;
    public readonly short ReportCheckTime;
    public readonly bool SameChatRepeatCheck;
    public readonly short ReportAction;
    public readonly bool ReportActionRepeat;
    public readonly short RepeatTime;
    public readonly short RepeatAction;
    [Length(2)] public readonly short[] ReportNotiAction;
    public readonly short ChatBanTime;
}
