namespace MultiGame;

/// <summary>The other guild in a war over a mine.</summary>
[Wire(0x49618BD7)]
public partial class GuildMineWarOpponentGuildInfo
{
    public GuildUid guildUid;
    public int guildMark;
    public string guildName;
}
