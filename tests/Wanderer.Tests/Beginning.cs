namespace Game.Tests.Wandering;

/// <summary>Where a play begins. The rest is drawn as a <see cref="Lot"/>.</summary>
internal sealed record Beginning(string Name, Action<Wanderer> Enter)
{
    /// <summary>The first quest of the story with which one can be there.</summary>
    public int FromQuest { get; init; } = 100;

    public int FromLevel { get; init; } = 1;

    /// <summary>For what has its hours.</summary>
    public TimeSpan? Hour { get; init; }

    public bool InGuild { get; init; }
}
