/*
 * Checks how QXCommanderManager files characters by side and finds them again by name, distance or
 * server number. Stand makes a character, gives it name, side and place, and adds it. The side is
 * thereby held twice, in the character's Stat and in the container it was added to, and
 * UpdateKindAll brings the two together after a change.
 */
using System.Numerics;
using MultiGame;

namespace Game.Tests.World;

public class SideTests : GameHost
{
    private readonly QXCommanderManager _sides;

    public SideTests() => _sides = new SceneObject("Level").AddComponent<QXCommanderManager>();

    [Fact]
    public void Characters_stand_on_their_side_and_the_own_player_is_known_by_name()
    {
        var own = Stand<Player>(EPlayerKind.Our, 0, "Player");
        var friend = Stand<Player>(EPlayerKind.Our, 1);
        var neutral = Stand<NonPlayer>(EPlayerKind.Neutral, 2);
        Stand<Monster>(EPlayerKind.None, 3);
        // The monster filed under None is missing from the full list, while the neutral one is in
        // it.
        Assert.Equal([own, friend, neutral], _sides.GetCommanders());
        Assert.Equal([own, friend], _sides.GetContainer(EPlayerKind.Our)!);
        Assert.Same(own, _sides.GetPlayer());
        // Asking for neutrals with a condition finds nobody, even though one stands there and the
        // condition accepts everyone.
        Assert.Empty(_sides.GetCommanders(EPlayerKind.Neutral, _ => true));

        _sides.Clear();
        // Clearing the sides does not forget the own player; it takes Del to do that.
        Assert.Same(own, _sides.GetPlayer());
        _sides.Del(own);
        Assert.Null(_sides.GetPlayer());
    }

    [Fact]
    public void Who_changed_sides_is_filed_anew()
    {
        var turncoat = Stand<Monster>(EPlayerKind.Enemy, 1);
        turncoat.Stat.Kind = EPlayerKind.Our;
        var heard = new List<Commander>();
        // Moves the turncoat from the enemy container to the own one and reports it once. The
        // opposite side is then worked out from the new kind, so it is Enemy.
        _sides.UpdateKindAll(heard.Add);
        Assert.Equal([turncoat], heard);
        Assert.Equal([turncoat], _sides.GetContainer(EPlayerKind.Our)!);
        Assert.Empty(_sides.GetContainer(EPlayerKind.Enemy)!);
        Assert.Equal(EPlayerKind.Enemy, QXCommanderManager.GetReverseKind(turncoat));
    }

    [Fact]
    public void The_nearest_is_neither_oneself_nor_gone()
    {
        var me = Stand<Player>(EPlayerKind.Enemy, 0);
        var gone = Stand<Monster>(EPlayerKind.Enemy, 1);
        var near = Stand<Monster>(EPlayerKind.Enemy, -3);
        Stand<Monster>(EPlayerKind.Enemy, 3);
        EngineObject.DestroyNow(gone.Owner);
        // The seeker is on the enemy side itself at distance 0 and must be skipped, as must the
        // destroyed one at distance 1, which was never taken off the list. The two left are both 3
        // away, and the one added first wins.
        Assert.Same(near, _sides.GetNearestCommander(EPlayerKind.Enemy, me));
        Assert.Null(_sides.GetNearestCommander(EPlayerKind.Our, me));
    }

    [Fact]
    public void Players_are_found_by_their_number_on_the_server()
    {
        // Stands first in line with a peer info that is not a player's, so the search has to get
        // past it.
        Stand<Monster>(EPlayerKind.Enemy, 0)._peerInfo = new NetMonster();
        var player = Stand<Player>(EPlayerKind.Our, 0);
        player._peerInfo = new NetPlayer { CharacterUID = 77 };
        Assert.Same(player, _sides.FindCommanderByUID(77));
        Assert.Null(_sides.FindCommanderByUID(0));
    }

    private T Stand<T>(EPlayerKind side, float x, string name = "Somebody") where T : Commander, new()
    {
        var character = new SceneObject().AddComponent<T>();
        character.SetName(name);
        character.Stat.Kind = side;
        character.Transform.Position = new Vector3(x, 0, 0);
        _sides.Add(side, character);
        return character;
    }
}
