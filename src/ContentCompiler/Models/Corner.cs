using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>A point of a shape that is being built.</summary>
/// <param name="Along">The way from the shape's beginning to its end, 0 to 1, for colours that run over it.</param>
internal record struct Corner(Vector3 Position, float Along);
