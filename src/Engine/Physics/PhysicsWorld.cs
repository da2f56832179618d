namespace Engine;

/// <summary>Moves motors and bodies by one physics tick, then reports what met.</summary>
public sealed class PhysicsWorld
{
    internal void Tick() { }
}
