using DB.game;
using Game.Tests.World.Commanders;

namespace Game.Tests.World;

public class StrangerTests : CharacterHost
{
    [Fact]
    public void Who_wears_what_the_tables_lack_comes_in_a_plain_body()
    {
        const int Unknown = 987654;
        var meadow = new Meadow();
        meadow.EnterOwn();
        var peer = meadow.PlayerOf(eCharacterClassType.Nimsa);
        peer.equipment = [new t_equip_item { item_id = Unknown }, new t_equip_item { item_id = Unknown }];
        var stranger = meadow.Enter<Player>(peer);
        Frames(60);
        Assert.NotNull(stranger.GetActorObject()!.GetComponentInChildren<SkinnedMeshRenderer>());
        Assert.True(stranger.Stat.CalculateMaxHP > 0);
        Assert.Single(Logged, line => line.Text.Contains($"{Unknown}"));
        Assert.DoesNotContain(Logged, line => line.Kind == LogKind.Exception);
    }
}
