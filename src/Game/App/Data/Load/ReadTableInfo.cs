namespace Game;

/// <summary>A step of the login load.</summary>
/// <param name="Action">Carries out the whole step; false means that something is missing, a failure is thrown.</param>
public readonly record struct ReadTableInfo(string Name, Func<bool> Action)
{
    /// <summary>
    /// The step in two halves, instead of <see cref="Action"/>: does what needs the main thread but no earlier step, and gives the rest,
    /// which another thread does after the earlier steps.
    /// </summary>
    public Func<Action>? Begin { get; init; }

    /// <summary>Loads piece by piece what <see cref="Action"/> will ask for; a piece may name something to wait for.</summary>
    public IEnumerable<object?> Ahead { get => field ?? []; init; }
}
