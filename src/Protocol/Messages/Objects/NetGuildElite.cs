namespace MultiGame;

/// <summary>A guard of a guild's territory.</summary>
[Wire(0xDE3F8E0D)]
public partial class NetGuildElite : NetNPC
{
    public int EliteLevelIndex;
}
