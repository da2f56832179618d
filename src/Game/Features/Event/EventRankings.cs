using DB.game.ranking;

namespace Game;

/// <summary>The rankings of events as last told, and when they may be asked for again.</summary>
internal sealed class EventRankings
{
    public List<t_event_ranking> Ranks { get; set; } = [];

    public List<t_event_record> Records { get; set; } = [];

    public bool IsAsked { get; set; }

    public bool IsKnown { get; set; }

    /// <summary>The player has paid since.</summary>
    public bool IsOutdated { get; set; }

    /// <summary>Whole seconds since the program began.</summary>
    public int NextRequest { get; set; }
}
