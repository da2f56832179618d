using System.Numerics;
using MultiGame;
using Service.Tests;

namespace Bench.Fight;

/// <summary>Whom the story sends one to meet alone.</summary>
/// <param name="Key">The quest that does.</param>
/// <param name="Level">The one that it has where it lives.</param>
internal sealed record Opponent(int Key, string Name, int Monster, short Level, int Count, (int Zone, Vector3 Place) Ground) : Trial(Key, Name)
{
    protected override int Quest => Key;

    protected override async Task Prepare(ServiceProcess service, TestClient player)
    {
        await player.Enter(Ground.Zone);
        player.Field.Transform(new TransformInfo(player.Me.networkSceneID, Ground.Place, -Vector3.UnitZ, 0));
    }

    protected override Duel Fight(Champion champion) => champion.Meet(Monster, Level, Count);
}
