/*
 * Splits fifty kills over five services that run side by side, ten kills each.
 */
namespace Service.Tests;

public sealed class KillTests
{
    private const int Kills = 50, AtOnce = 5;

    [Fact]
    public void Whatever_was_promised_is_there_once_after_a_kill() =>
        DispatchLoop.Run(() => Task.WhenAll(Enumerable.Range(0, AtOnce).Select(_ => new ShortLivedService().Run(Kills / AtOnce))));
}
