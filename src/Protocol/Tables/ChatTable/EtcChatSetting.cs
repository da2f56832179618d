namespace TBL.ChatTable;

/// <summary>Settings of the whole chat; the first row counts.</summary>
[Sheet]
public sealed partial class EtcChatSetting
{
    [Key] public readonly short ID;
    public readonly short RecMAXTime;
    public readonly TimeSpan ResetTime;
}
