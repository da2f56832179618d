namespace Game.Tests.Wandering;

/// <summary>Where a play begins. The rest is drawn as a <see cref="Lot"/>.</summary>
internal sealed record Beginning(string Name, Action<Wanderer> Enter)
{
    /// <summary>The first quest of the story with which one can be there.</summary>
    public int FromQuest { get; init; } = 100;

    /// <summary>The last one.</summary>
    public int ToQuest { get; init; } = 124;

    public int FromLevel { get; init; } = 1;

    /// <summary>For what has its hours.</summary>
    public TimeSpan? Hour { get; init; }

    public bool InGuild { get; init; }

    /// <summary>The game is explained to who has only just begun.</summary>
    public bool IsNew { get; init; }
}
