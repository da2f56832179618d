/*
 * Counts the physics ticks and frames that reach a component and keeps the Clock.Delta of the
 * latest of each for tests to read.
 */
namespace Engine.Tests.Frame;

internal sealed class Ticker : Component
{
    public int PhysicsTicks { get; private set; }

    public float PhysicsDelta { get; private set; }

    public int Frames { get; private set; }

    public float FrameDelta { get; private set; }

    protected override void OnPhysicsTick() => (PhysicsTicks, PhysicsDelta) = (PhysicsTicks + 1, Clock.Delta);

    protected override void OnFrame() => (Frames, FrameDelta) = (Frames + 1, Clock.Delta);
}
