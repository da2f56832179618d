/*
 * Runs a Routine whose first step throws, waits for two more, and checks that disposing it stops
 * the count.
 */
namespace Service.Tests;

public sealed class RoutineTests
{
    [Fact]
    public void A_routine_goes_on_after_an_error_until_it_is_disposed() => DispatchLoop.Run(async () =>
    {
        var steps = 0;
        var routine = new Routine("A test", TimeSpan.FromMilliseconds(5), () =>
        {
            if (++steps == 1) throw new InvalidOperationException("The first step fails.");
        });
        routine.Run();
        await Until.True(() => steps >= 3);
        routine.Dispose();
        var last = steps;
        // Ten times the interval, enough for a further step to show.
        await Task.Delay(50);
        Assert.Equal(last, steps);
    });
}
