namespace DB.account;

/// <summary>The version of the list of events.</summary>
[Wire(0x71629ED1)]
public partial class t_event_version
{
    [Key] public long event_version;
}
