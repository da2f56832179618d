namespace Game;

/// <summary>When a player may look for other opponents again; he closes and opens the lobby meanwhile.</summary>
internal sealed class OpponentSearch
{
    public DateTime NextTime { get; set; }
}
