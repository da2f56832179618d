/*
 * Plays the server by invoking the callbacks of Lobby and Field directly, then checks what the
 * scene's network manager made of them. A push is followed either into characters, whose
 * Stat.HasAuthority says whether this client drives them, or into the NetworkObjects and Peers
 * lists with their rows. Characters come from Add under a chosen id, and a push reaches them by
 * that id alone. Each test runs as one sequence in which later asserts rest on the state that
 * earlier pushes left, so its steps cannot be reordered.
 */
using System.Numerics;
using MultiGame;

namespace Game.Tests.Net;

public sealed class SceneNetworkTests : ChannelHost
{
    [Fact]
    public void A_scene_hears_every_push_that_concerns_it_and_nobody_else_loses_one()
    {
        // Exact counts, so subscribing to one more push, or one fewer, means changing the number
        // here too.
        Assert.Equal((36, 50), (Heard(Lobby).Count(), Heard(Field).Count()));
        var others = 0;
        // A listener that does not belong to the scene. It has to survive the teardown below,
        // which a manager clearing whole callbacks instead of its own handlers would break.
        Field.OnChat_Callback__ += (_, _, _, _, _, _, _, _) => others++;
        var alive = false;
        Field.PingAsync_Callback__!(answer => alive = answer, default);
        Assert.True(alive);

        // Signing in again gives the same scene new connections.
        Network.Init(Global.NetworkDevice.GetOutGameServer(), Global.NetworkDevice.GetMultiGameServer());
        // A second Init that added handlers without taking the first ones off would show the same
        // handler twice in one invocation list.
        Assert.All(Heard(Lobby), push => Assert.Distinct(push.GetInvocationList()));
        Level.DestroyNetworkMgr();
        Frames(1);
        // What remains is OnChat, held by the counter above, while the Lobby has no listener left.
        Assert.Single(Heard(Field));
        Assert.Empty(Heard(Lobby));
        Field.OnChat_Callback__!(eChatType.Local, 0, 0, "", eCharacterClassType.None, 0, "", default);
        Assert.Equal(1, others);
    }

    /// <summary>The server may tell of characters that have just left.</summary>
    [Fact]
    public void Pushes_about_objects_that_are_gone_do_no_harm()
    {
        TellOfSomebodyGone();
    }

    [Fact]
    public void One_client_drives_each_character()
    {
        var (monster, boss) = (Add<Monster>(50, new NetMonster()), Add<Monster>(51, new NetMonster()));
        monster.Transform.Position = new Vector3(3, 0, 4);
        // No character has id 99; the pushes must pass over it and still reach 51 behind it.
        List<NetworkSceneId> both = [50, 99, 51];

        Tell(OwnId);
        Assert.Equal((true, true, OwnId), (monster.Stat.HasAuthority, boss.Stat.HasAuthority, monster._peerInfo!.authority_network_scene_id.Value));
        // What was known of the way before does not count for those who see the character now.
        monster.NetworkSceneObject!.NetworkSceneTransform.SendTransform(true);
        // The forced sample carries the present place with zero speed. A speed worked out from an
        // earlier place would show the step to (3, 0, 4) as movement.
        Assert.True(monster.NetworkSceneObject.NetworkSceneTransform.ForSendServer(out var sample));
        Assert.Equal((new Vector3(3, 0, 4), Vector3.Zero), (sample.position, sample.moveSpeed));

        // Names the boss alone, so the monster stays with this client while 51 goes to driver 7.
        Field.BossUpdateAuthority_Callback__!(7, 51, [], 0, default);
        Assert.Equal((true, false, 7), (monster.Stat.HasAuthority, boss.Stat.HasAuthority, boss._peerInfo!.authority_network_scene_id.Value));
        Field.Transform_Callback__!(new TransformInfo(51, new Vector3(9, 0, 9), Vector3.Zero, 0), default);
        boss.NetworkSceneObject!.NetworkSceneTransform.InterpolateTransform();
        Assert.Equal(new Vector3(9, 0, 9), boss.Transform.Position);

        // The release names OwnId, yet the boss, driven by 7 until now, also falls back to -1:
        // being in the list is what counts.
        Field.ReleaseAuthority_Callback__!(OwnId, both, default);
        Assert.Equal((false, false, -1), (monster.Stat.HasAuthority, boss.Stat.HasAuthority, boss._peerInfo.authority_network_scene_id.Value));
        // A null list is passed over silently here but logged by UpdateAuthority, so the check for
        // no such line has to come before that call.
        Field.ReleaseAuthority_Callback__!(OwnId, null!, default);
        Assert.DoesNotContain(Logged, line => line.Text.Contains("UpdateHost", StringComparison.Ordinal));
        Field.UpdateAuthority_Callback__!(OwnId, null!, default);
        Assert.Contains(Logged, line => line.Text.Contains("UpdateHost network_scene_ids is null!", StringComparison.Ordinal));

        // Who is still to be made finds it in his row.
        Level.BaseGameMgr!.IsChannelLoadingComplete = false;
        // While the channel is still loading, a row in NetworkObjects takes the new driver, but
        // the monster standing in the scene does not gain authority.
        var awaited = new NetBot { networkSceneID = 51 };
        Network.NetworkObjects.Add(awaited);
        Tell(OwnId);
        Assert.Equal((false, OwnId), (monster.Stat.HasAuthority, awaited.authority_network_scene_id.Value));

        void Tell(int driver) => Field.UpdateAuthority_Callback__!(driver, both, default);
    }

    [Fact]
    public void The_character_of_a_broken_connection_is_taken_over_until_the_server_gives_it_back()
    {
        var friend = Add<Player>(2, new NetPlayer());
        Field.OnGamePlayersStatus_Callback__!(0, 0, [], [OwnId, 2, 99], default);
        Assert.True(friend.Stat.HasAuthority);
        // Being named in the first list does not hand the character back; authority stays here
        // until UpdateAuthority names driver 2.
        Field.OnGamePlayersStatus_Callback__!(0, 0, [2], [], default);
        Assert.True(friend.Stat.HasAuthority);
        Field.UpdateAuthority_Callback__!(2, [2], default);
        Assert.False(friend.Stat.HasAuthority);
    }

    [Fact]
    public void The_lists_hold_everything_once()
    {
        Network.SetMyPlayerInfo();
        var own = Assert.Single(Network.Peers!);
        // Gives the own row the id that the channel will report, so that the row told again below
        // counts as the same player.
        own.networkSceneID = OwnId;
        var again = new NetPlayer { networkSceneID = OwnId, type = eObjectType.PLAYER };
        NetObject[] told = [again, new NetMonster { networkSceneID = 5, type = eObjectType.MONSTER }, new NetNPC { networkSceneID = 6, type = eObjectType.NPC }, new NetPropObject { networkSceneID = 7, type = eObjectType.PROP }];

        // Towns take their people from the level design, and their things from the channel.
        Network.SetPeers([.. told]);
        // In a town the NPC with id 6 is left out, while the prop with id 7 stays.
        Assert.Equal([OwnId, 5, 7], Network.NetworkObjects.Select(found => found.networkSceneID.Value));
        // Peers leaves out the prop as well, and the own player appears once although he was told
        // again.
        Assert.Equal([own, told[1]], Network.Peers!);
        Global.GameManager.IngameSetting.WorldType = eWorldType.Dungeon;
        Network.SetPeers([.. told]);
        // Null leaves the lists as the call before filled them: all four rows, now with the NPC,
        // since this is a dungeon.
        Network.SetPeers(null);
        Assert.Equal(told, Network.NetworkObjects);

        var later = new NetMonster { networkSceneID = 5, type = eObjectType.MONSTER };
        // The null entry is skipped, and the new row for id 5 replaces the old one, so the count
        // stays at 4.
        Field.OnJoinList_Callback__!([null!, later], default);
        Assert.Same(later, Network.GetPeer(5));
        Assert.Equal(4, Network.NetworkObjects.Count);
        // Id 99 is in no list and changes nothing; only 5 goes, from 4 rows to 3.
        Field.OnLeaveList_Callback__!([5, 99], true, default);
        Assert.Null(Network.GetPeer(5));
        Assert.Equal(3, Network.NetworkObjects.Count);
    }
}
