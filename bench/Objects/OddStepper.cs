/*
 * Differs from EvenStepper in its type alone, which gives calls two targets.
 */
namespace Bench.Objects;

internal sealed class OddStepper : Stepper
{
    public override void Step() { }

    protected override void OnFrame() { }
}
