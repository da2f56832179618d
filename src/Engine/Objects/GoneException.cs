namespace Engine;

/// <summary>An object was used after it had been destroyed.</summary>
public sealed class GoneException(EngineObject used) : InvalidOperationException($"A destroyed {used.GetType().Name} was used.");
