using Service.Tests;

namespace Bench.Fight;

/// <summary>A dungeon or a raid to which somebody goes with hired help alone.</summary>
/// <param name="Key">Its own number.</param>
/// <param name="Asked">The level that it asks for.</param>
internal sealed record Venture(int Key, string Name, int Story, int Asked, eWorldType World, short Difficulty = 0) : Trial(Key, Name)
{
    protected override int Quest => Story;

    protected override int LeastLevel => Asked;

    /// <summary>Nobody may try the hard one who has not won the other.</summary>
    protected override async Task Prepare(ServiceProcess service, TestClient player)
    {
        if (Difficulty == 0) return;
        var ways = await Band.Begin(Key, player);
        await player.Enter(ways[player]);
        await new Delver(player, blow: (int)player.Records.class_type + 1).Fight(service);
    }

    protected override Duel Fight(Champion champion) => champion.Delve(World, Key, Difficulty);
}
