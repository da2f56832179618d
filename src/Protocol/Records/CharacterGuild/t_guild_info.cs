namespace DB.game.pc.guild;

/// <summary>The guild that a character belongs to.</summary>
[Wire(0x4FE09C4E)]
public partial class t_guild_info : Record
{
    [Key] public CharacterUid character_uid;

    /// <summary>0 for none.</summary>
    public GuildUid guild_uid;

    [Stamp] public DateTime recommend_guild_refresh_date;
    [Stamp] public DateTime guild_quit_date;
    public int guild_mark;
    public string guild_name;

    /// <summary>Not 0, new guilds may be shown before their time.</summary>
    public sbyte recommend_guild_refresh_date_ignore;
}
