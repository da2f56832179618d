using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;

namespace Game;

/// <summary>What is known of guilds while a character is in play.</summary>
internal sealed class GuildState
{
    public GuildTables? Tables { get; set; }

    public GuildInfo? Info { get; set; }

    public List<RecommendGuildInfo>? Recommended { get; set; }

    public DateTime RecommendedAt { get; set; } = NetworkDevice.Now;

    /// <summary>The player has not greeted an elite of the guild today.</summary>
    public bool IsAttendance { get; set; }

    /// <summary>In the order in which they lit up.</summary>
    public List<GuildManager.GuildRedDotType> RedDots { get; } = [];

    public Dictionary<GuildManager.GuildRedDotType, Action?> RedDotActions { get; } = [];

    public string CurUID { get; set; } = "";
}
