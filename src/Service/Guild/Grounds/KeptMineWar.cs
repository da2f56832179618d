namespace Service;

/// <summary>How a fight for a mine stands. The service may stop in the middle of it.</summary>
[Wire(0x4D494E45)]
internal sealed partial class KeptMineWar : Record
{
    [Key] public GuildUid guild_uid;
    public GuildUid attacker_uid;
    public GuildUid defender_uid;
    public DateTime opening;
    public int attackers_lampstone;
    public int defenders_lampstone;

    /// <summary>Players who have fought in it.</summary>
    public List<KeptMineFighter> fighters;
}
