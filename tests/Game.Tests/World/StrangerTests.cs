/*
 * Brings in another player whose data holds one unknown number and expects a visible body with
 * health, not an exception. The own player enters first, then the peer is spoiled and entered.
 */
using DB.game;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.World;

/// <summary>Players of whom a server says what this client does not know.</summary>
public class StrangerTests : CharacterHost
{
    private const int Unknown = 987654;

    /// <summary>
    /// Keyed by name, since an attribute can carry a string but not a delegate.
    /// </summary>
    private static readonly Dictionary<string, Action<NetPlayer>> s_oddities = new()
    {
        ["class"] = peer => peer.tblID = Unknown,
        ["items"] = peer => peer.equipment = [new t_equip_item { item_id = Unknown }, new t_equip_item { item_id = Unknown }],
        ["part"] = peer => peer.customizing!.hair = Unknown,
        ["movement"] = peer => peer.anim_state = Unknown,
    };

    [Theory]
    [InlineData("class")]
    [InlineData("items")]
    [InlineData("part")]
    [InlineData("movement")]
    public void They_come_in_a_plain_body_and_the_log_says_why(string oddity)
    {
        var meadow = new Meadow();
        meadow.EnterOwn();
        var peer = meadow.PlayerOf(eCharacterClassType.Nimsa);
        s_oddities[oddity](peer);
        var stranger = meadow.Enter<Player>(peer);
        FramesUntil(() => stranger.GetActorObject().Live()?.GetComponentInChildren<SkinnedMeshRenderer>() is not null);
        Assert.True(stranger.Stat.CalculateMaxHP > 0);
        // Exactly one line may name the number, even for "items", where two pieces carry it.
        Assert.Single(Logged, line => line.Text.Contains($"{Unknown}"));
        Assert.DoesNotContain(Logged, line => line.Kind == LogKind.Exception);
    }
}
