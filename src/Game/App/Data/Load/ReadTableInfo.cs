namespace Game;

/// <summary>A step of the login load.</summary>
/// <param name="Action">Carries out the whole step; false means that something is missing, a failure is thrown.</param>
/// <param name="Begin">For steps that take long: does what needs the main thread and gives the rest, which any thread may do.</param>
public readonly record struct ReadTableInfo(string Name, Func<bool> Action, Func<Action>? Begin = null);
