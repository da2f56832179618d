/*
 * Raises battle pushes in a dungeon level and checks that those about a destroyed character log no
 * exception and that attacks set targets for other players.
 */
using MultiGame;

namespace Game.Tests.Net;

public sealed class BattlePushTests : ChannelHost
{
    public BattlePushTests() : base(world: eWorldType.Dungeon) { }

    [Fact]
    public void Pushes_about_fighters_that_are_gone_do_no_harm()
    {
        // Counts the callbacks that have a subscriber, so a handler added or lost changes this
        // number.
        Assert.Equal(83, Heard(Field).Count());
        TellOfSomebodyGone();
    }

    [Fact]
    public void Only_other_players_targets_follow_the_server()
    {
        var (victim, other) = (Add<Monster>(50, new NetMonster()), Add<Player>(2, new NetPlayer()));
        OwnPlayer.Current!.Stat.HasAuthority = true;
        foreach (var attacker in (int[])[OwnId, 2]) Field.OnNormalAttack_Callback__!(attacker, 50, 1, default, default);
        Assert.Equal((null, victim), (OwnPlayer.Current!.targetCharacter, other.targetCharacter));
        // Nobody has the id -1, which clears the target.
        Field.OnNormalAttack_Callback__!(2, -1, 1, default, default);
        Assert.Null(other.targetCharacter);
    }
}
