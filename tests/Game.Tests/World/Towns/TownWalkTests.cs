using System.Globalization;
using Xunit.Abstractions;

namespace Game.Tests.World.Towns;

/// <summary>
/// The shipped town, in which a character walks by itself. With WALK_MINUTES=60 in the environment it does so for an hour of the game's time.
/// </summary>
public sealed class TownWalkTests(ITestOutputHelper output) : TownHost(ShippedContent)
{
    /// <summary>More of them in a round come from something that warns in every frame.</summary>
    private const int MostWarnings = 100;

    private static readonly double s_minutes =
        double.Parse(Environment.GetEnvironmentVariable("WALK_MINUTES") ?? "2", CultureInfo.InvariantCulture);

    [Fact]
    public void WhoWalksBackAndForthNeitherGetsStuckNorLeavesAnythingBehind()
    {
        Enter();
        var walk = new TownWalk(Host);
        Census? known = null;
        for (var round = 1; known is null || walk.Seconds < s_minutes * 60; round++)
        {
            Logged.Clear();
            walk.Round();
            Frames(60);
            Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
            Assert.InRange(Logged.Count, 0, MostWarnings);
            var now = new Census();
            output.WriteLine($"round {round}, {walk.Seconds / 60:F1} minutes: {now.Bytes / 1024} KB");
            // The first round loads what later ones use again.
            if (round > 1) known ??= now;
            Assert.Empty(now.GrownSince(known ?? now));
        }
    }
}
