/*
 * Does nothing in either method, so that only the calling is measured.
 */
namespace Bench.Objects;

internal sealed class EvenStepper : Stepper
{
    public override void Step() { }

    protected override void OnFrame() { }
}
