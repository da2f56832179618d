/*
 * Runs the game client and a bare TestClient against one service and checks movement in both
 * directions. The test signs in, picks a character, asks the lobby for a channel, joins it and
 * only then builds the level, because the own id comes from the channel. Then the other client
 * walks while the game watches, and afterwards the roles change. Both loops tick the host
 * themselves, so sending, receiving and interpolation advance together.
 */
using System.Numerics;
using MultiGame;
using Service.Tests;

namespace Game.Tests.Net;

/// <summary>The game beside another client, both in one town of the real service.</summary>
public sealed class TwoClientsTests : ServiceHost
{
    private const float Speed = 4;

    [Fact]
    public void Two_players_see_each_other_walk()
    {
        using var other = Await(TestClient.Play(Service, "b"));
        var lobby = Await(SignIn("a"))!;
        var uid = Await(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Await(lobby.SelectCharacterAsync(uid, 11, "").AsTask());

        // The lobby names the channel, the scene is made, and the channel tells what is in it.
        var selection = new SceneObject("Selection").AddComponent<BaseNetworkManager>();
        // Only the lobby connection is given, since the channel is not known until the request
        // below has been answered.
        selection.Init(Global.NetworkDevice.GetOutGameServer(), default);
        var (channel, channelUid) = Await(ChannelRequests.RequestWorldAsync(SmallWorld.Town, 0, 0, 0));
        Assert.NotEqual(0UL, channelUid.Value);
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(channel!, false));
        var ownId = Global.NetworkDevice.GetMultiGameServer().Value!.MyPeerInfo!.networkSceneID.Value;
        // Takes the id the server assigned in place of the default 1, so that what the channel
        // says about this player finds him.
        var level = new SmallLevel(eWorldType.Town, SmallWorld.Town, ownId);
        level.Network.SetMyPlayerInfo();
        level.Own.Stat.HasAuthority = true;
        Finish(Load(level));
        // Reports loading a second time; this has to finish like the first, although
        // IsChannelLoadingComplete is already true.
        Finish(Load(level));

        Await(Enter(other));
        FramesUntil(() => level.Network.GetPeer(other.Me.networkSceneID) != null);
        var seen = level.Add<Player>(other.Me.networkSceneID, new NetPlayer());
        seen.Transform.Position = other.Me.position;
        // Add set up the transform state before the position was assigned, so it is set up again
        // from the place where the other really stands.
        seen.NetworkSceneObject!.InitializeState(NetworkSceneType.Transform);

        SeeTheOtherWalk(other, seen);
        BeSeenWalking(other, level.Own);
    }

    private static System.Collections.IEnumerator Load(SmallLevel level)
    {
        yield return level.Network.ImplSendLoadingProgressComplete(1);
        level.Level.BaseGameMgr!.IsChannelLoadingComplete = true;
    }

    private static async Task<bool> Enter(TestClient client)
    {
        await client.Enter(SmallWorld.Town);
        return true;
    }

    private void SeeTheOtherWalk(TestClient other, Player seen)
    {
        var (place, walk) = (other.Me.position, new NetworkTransformSendData());
        walk.ResetData(place, 0, new NetworkSceneTransform());
        for (var frame = 0; frame < 200; frame++)
        {
            // Walks for 150 frames and stands for the last 50, so that the stop is sent too. With
            // a Clock.Delta of 0.005 a step is 0.02 and the whole way 3 units.
            if (frame < 150) place += Vector3.UnitX * Speed * Clock.Delta;
            walk.UpdateData(place, 90, false);
            // Sends only when UpdateData found something worth sending. Rotation is kept in
            // degrees here and travels in radians; the assert at the end expects 90 degrees back.
            if (walk.IsUpdate) other.Field.Transform(new TransformInfo(other.Me.networkSceneID, walk.Position, walk.Speed, walk.Rotation * Rotation.Radians));
            Thread.Sleep(3);
            Host.Tick();
        }
        FramesUntil(() => Vector3.Distance(place, seen.Transform.Position) < 1);
        Assert.Equal(90, MathF.Round(seen.Transform.EulerAngles.Y));
    }

    private void BeSeenWalking(TestClient other, Player own)
    {
        // Stands in for the character on the other client's side: it is fed each pushed sample and
        // interpolated once per frame.
        var received = new NetworkTransformInterpolate();
        received.ResetData(own.Transform.Position, 0, new NetworkSceneTransform());
        var samples = 0;
        other.FieldPushes.Transform_Callback__ += (sample, _) =>
        {
            samples++;
            received.ProcessTransform(sample);
        };
        for (var frame = 0; frame < 200; frame++)
        {
            if (frame < 150) own.Transform.Position += Vector3.UnitZ * Speed * Clock.Delta;
            Thread.Sleep(3);
            Host.Tick();
            received.Interpolate(false);
        }
        // The last may still be under way.
        FramesUntil(() =>
        {
            received.Interpolate(false);
            return Vector3.Distance(own.Transform.Position, received.NowPosition) < 1;
        });
        // Sending in every frame would give around 200 samples, so the upper bound holds the
        // sender to a few, and the lower one demands more than a start and a stop.
        Assert.InRange(samples, 4, 20);
    }
}
