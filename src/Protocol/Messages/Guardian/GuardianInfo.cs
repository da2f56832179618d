namespace MultiGame;

/// <summary>The guardian that follows a player.</summary>
[Wire(0x2A7239BF)]
public partial class GuardianInfo
{
    /// <summary>0 if none follows.</summary>
    public int GuardianID;

    public byte Level;
    [Length(2)] public byte[] PassiveLevel;
}
