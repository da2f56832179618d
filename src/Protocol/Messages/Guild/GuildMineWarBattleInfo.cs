namespace MultiGame;

/// <summary>How a war over a mine stands. A side without players gives up when its waiting time has passed.</summary>
[Wire(0x3824AC4D)]
public partial class GuildMineWarBattleInfo
{
    /// <summary>What the side still has to gather.</summary>
    public int defenseRemainMineral;

    public bool defenseStart;
    public int defenseSurrenWaitRemainTime;

    /// <summary>What the side still has to gather.</summary>
    public int attackerRemainMineral;

    public bool attackerStart;
    public int attackerSurrenWaitRemainTime;
}
