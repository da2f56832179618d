namespace Engine;

/// <summary>Lays out what changed in the user interface.</summary>
public sealed class LayoutSystem
{
    internal void Run() { }
}
