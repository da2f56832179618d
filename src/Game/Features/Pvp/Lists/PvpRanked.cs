namespace Game;

/// <summary>Somebody in a list of the best.</summary>
/// <param name="Points">What the list is sorted by.</param>
/// <param name="Before">His rank of the day before; null where nobody asks for it, 0 for who was not there.</param>
public readonly record struct PvpRanked(PlayerFacts Player, int Points, int? Before = null);
