using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>A body at one moment of a clip: how far each bone has turned from rest, and where each joint is.</summary>
internal sealed record Frame(Controls Controls, Dictionary<string, Quaternion> Turns, Dictionary<string, Vector3> Places);
