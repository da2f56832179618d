/*
 * Runs the seeded crowd in fresh hosts and compares the descriptions.
 */
namespace Engine.Tests.Templates;

public sealed class CrowdTests
{
    [Fact]
    public void TheSameSceneComesToTheSameEnd()
    {
        var first = Run(600);
        Assert.Equal(first, Run(600));
        Assert.NotEqual(first, Run(599));
        // Fifteen wanderers, a mark about every 0.5 s, each lasting 0.7 s: around 21 at once.
        Assert.InRange(first.Split('\n').Count(line => line.StartsWith("Mark ")), 10, 60);
    }

    private static string Run(int frames)
    {
        using var host = new Host(new HostSettings());
        _ = new Crowd();
        for (var i = 0; i < frames; i++) host.Tick();
        return Crowd.Describe();
    }
}
