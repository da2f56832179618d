namespace Engine;

/// <summary>Mixes and plays the sources.</summary>
public sealed class AudioSystem
{
    internal void Advance() { }
}
