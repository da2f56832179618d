namespace TBL.GuildTable;

/// <summary>A kind of deposit in the mine.</summary>
[Sheet]
public sealed partial class DepositInfo
{
    [Key] public readonly short ID;
    /// <summary>The deposit's prop.</summary>
    public readonly int PropID;
    public readonly int RespawnTime;
    public readonly short MineralMin;
    public readonly short MineralMax;
}
