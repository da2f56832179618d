using Engine;

namespace Bench.Objects;

/// <summary>An empty step that the engine's frame calls, and its like for a plain loop.</summary>
internal abstract class Stepper : Component
{
    public abstract void Step();
}
