namespace MultiGame;

/// <summary>The guild that a player wears on its badge.</summary>
[Wire(0xA90D5151)]
public partial class CharacterGuildInfo
{
    public GuildUid guild_uid;
    public int guild_mark;
    public string guild_name;
}
