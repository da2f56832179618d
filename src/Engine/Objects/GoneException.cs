using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>An object was used after it had been destroyed.</summary>
public sealed class GoneException(EngineObject used) : InvalidOperationException($"A destroyed {used.GetType().Name} was used.")
{
    /// <summary>Keeps the throw out of small members, which the compiler then copies into their callers.</summary>
    [DoesNotReturn]
    internal static T Throw<T>(EngineObject used) => throw new GoneException(used);
}
