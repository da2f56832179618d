namespace MultiGame;

/// <summary>The active skill that a player's guardian used last.</summary>
[Wire(0x2302916C)]
public partial class GuardianLastActiveInfo
{
    public int GuardianID;

    /// <summary>When its effect ends.</summary>
    public DateTime EndTime;
}
