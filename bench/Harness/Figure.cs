namespace Bench;

/// <summary>The median time of one round, and what an operation of it allocates.</summary>
public readonly record struct Figure(double Milliseconds, double BytesPerOperation);
