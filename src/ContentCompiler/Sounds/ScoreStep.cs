namespace ContentCompiler.Sounds;

/// <summary>What a score says to play at a beat; no names are a rest.</summary>
internal readonly record struct ScoreStep(double Beat, double Beats, string[] Names, float Strength);
