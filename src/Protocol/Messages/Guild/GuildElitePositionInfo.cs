namespace MultiGame;

/// <summary>Which guard stands at a post of a guild.</summary>
[Wire]
public partial struct GuildElitePositionInfo
{
    /// <summary>0 leaves the post empty.</summary>
    public int EliteID;

    /// <summary>Posts count from 1.</summary>
    public int Index;
}
