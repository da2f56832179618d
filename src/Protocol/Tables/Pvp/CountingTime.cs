namespace TBL.Pvp;

/// <summary>The part of each day, over midnight, in which ranks are counted and nobody enters.</summary>
/// <param name="Start">The time of day at which it begins.</param>
/// <param name="End">The time of the next day at which it is over. Both bounds are open.</param>
public readonly record struct CountingTime(TimeSpan Start, TimeSpan End)
{
    public bool Holds(DateTime now) => now.TimeOfDay > Start || now.TimeOfDay < End;
}
