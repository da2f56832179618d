namespace MultiGame.GuardianRun;

/// <summary>What a player gives to cheer a lane on.</summary>
[Wire]
public partial struct Encouragement
{
    public int LaneNumber;
    public int Amount;
}
