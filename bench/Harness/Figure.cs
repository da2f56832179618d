namespace Bench;

/// <summary>The median time of one round, and what an operation of it allocates.</summary>
public readonly record struct Figure(double Milliseconds, double BytesPerOperation)
{
    /// <summary>What a round takes beyond another.</summary>
    public static Figure operator -(Figure round, Figure other) =>
        new(round.Milliseconds - other.Milliseconds, round.BytesPerOperation - other.BytesPerOperation);
}
