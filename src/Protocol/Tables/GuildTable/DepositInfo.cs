namespace TBL.GuildTable;

/// <summary>A kind of deposit in the mine.</summary>
[Sheet]
public sealed partial class DepositInfo
{
    [Key] public readonly short ID;
    public readonly int PropID; // the deposit's prop
    public readonly int RespawnTime;
    public readonly short MineralMin;
    public readonly short MineralMax;
}
