namespace ContentCompiler.Sounds;

/// <param name="Start">In seconds, as the length.</param>
/// <param name="Key">See <see cref="Pitch"/>.</param>
internal readonly record struct Note(double Start, double Length, float Key, float Strength);
