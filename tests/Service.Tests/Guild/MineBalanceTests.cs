/*
 * Plays 36 wars between four of the service's own guilds inside the test process, without clients,
 * and compares what the two sides gather in total. The test moves the clock and steps the channel
 * itself, so that a war takes only as long as its computation.
 */
using Shared;
using TBL.GuildTable;
using Xunit.Abstractions;

namespace Service.Tests.Guild;

/// <summary>Guilds without a player fight for the shipped mine, so that neither gate is the better one.</summary>
public sealed class MineBalanceTests(ITestOutputHelper output) : IDisposable
{
    /// <summary>
    /// Four guilds make 12 ordered pairs, so 36 wars let each pair meet three times at the same
    /// gates.
    /// </summary>
    private const int Wars = 36;

    private static readonly TimeSpan s_step = TimeSpan.FromMilliseconds(100);

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>The service takes the clock of the whole process.</summary>
    private readonly Func<DateTime> _clock = DB.RecordHost.Now;

    public void Dispose()
    {
        // The clock is static and would otherwise stay changed for tests that run later in this
        // process.
        DB.RecordHost.Now = _clock;
        Directory.Delete(_data, recursive: true);
    }

    [Fact]
    public void Attackers_and_defenders_gather_about_as_much() => DispatchLoop.Run(async () =>
    {
        await using var service = new GameService(new Options
        {
            Data = _data,
            Content = Path.Combine(AppContext.BaseDirectory, "../../../content"),
            IsTest = true,
            Now = new DateTime(2026, 12, 28, 21, 0, 0, DateTimeKind.Utc),
        });
        var zone = GuildZone.Array_.Single(static zone => zone.ZoneType == eGuildZoneType.Mine);
        var guilds = service.Guilds.All.Take(4).ToArray();
        var (attackers, defenders) = (0, 0);
        for (var war = 0; war < Wars; war++)
        {
            // The opponent's distance goes 1, 2, 3 with every four wars, so no guild meets itself:
            // war 5 pairs guild 1 with guild (5 + 1 + 1) % 4 = 3.
            var (one, other) = (guilds[war % 4], guilds[(war + 1 + war / 4 % 3) % 4]);
            service.Clock.Advance(MineMatches.Opening(service.Now) + TimeSpan.FromDays(1) - service.Now);
            var channel = new GuildGrounds(service).Mine(zone, one, other);
            var ground = (MineWar)channel.Ground!;
            var from = service.Now;
            while (ground.GoesOn)
            {
                service.Clock.Advance(s_step);
                channel.Step(service.Now);
            }
            output.WriteLine($"{ground.Sides[0].Gathered} : {ground.Sides[1].Gathered} in {service.Now - from:mm\\:ss}, victories {ground.Sides[0].Scores.Sum(static s => s.Victories)} : {ground.Sides[1].Scores.Sum(static s => s.Victories)}");
            attackers += ground.Sides[0].Gathered;
            defenders += ground.Sides[1].Gathered;
        }
        output.WriteLine($"{attackers} : {defenders}");
        // The bounds are about each other's inverse, so neither side is favoured: 800 to 1000
        // gives 0.8 and passes, 1600 to 1000 fails. The cast keeps the fraction.
        Assert.InRange(attackers / (float)defenders, 0.67f, 1.5f);
    });
}
