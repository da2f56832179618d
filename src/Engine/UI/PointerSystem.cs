namespace Engine;

/// <summary>Delivers pointer events to the controls under the pointer.</summary>
public sealed class PointerSystem
{
    internal void Deliver() { }
}
