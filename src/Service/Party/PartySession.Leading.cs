/*
 * Carries out what a party's leader asks for: sending members away, changing the content after a
 * vote, and starting the game. Each request gathers a refusal code first and touches the room only
 * on SUCCESS. Room.IsVoting keeps votes apart, and Room.IsOut shuts the room to newcomers from the
 * start of a game until somebody reports ready again.
 */
using DB.game;
using MultiGame;
using WaitingRoomChannel;

namespace Service;

// What the leader decides, and what the others have to agree to.
internal sealed partial class PartySession
{
    private static readonly TimeSpan s_voteTime = TimeSpan.FromSeconds(20);

    /// <summary>Sends a player away, or hired help.</summary>
    public override void BanPlayerAsync(NetworkSceneId network_scene_id, Delegate_BanPlayerAsync__out__ return_action__, Current current__)
    {
        // Scene ids are place numbers, so one id fits one member at most. The helper is looked for
        // only if no player has it, which leaves mercenaries and characters without a player.
        var banned = Room.Players.FirstOrDefault(player => player.Member.networkSceneID == network_scene_id);
        var helper = Room.Members.FirstOrDefault(member => member.networkSceneID == network_scene_id && banned == null);
        var refusal = !IsLeader ? eSERVER_ERROR.GAME_ROOM_NO_ONWER
            : banned == this ? eSERVER_ERROR.GAME_ROOM_BAN_NO_SELF
            : banned == null && helper == null ? eSERVER_ERROR.GAME_ROOM_NO_EXIST_BAN_PLAYER
            : eSERVER_ERROR.SUCCESS;
        if (refusal == eSERVER_ERROR.SUCCESS)
        {
            // Client is set for everyone in Room.Players, because they enter the room only on
            // registering it. He is told before Leave closes his session.
            banned?.Client!.OnBanFromOwner();
            banned?.Leave();
            if (helper != null) Room.Free(helper);
        }
        return_action__(refusal);
    }

    /// <summary>He is in the room again, if he was out to play.</summary>
    public override void RequestReadyAsync(Current current__)
    {
        Member.is_ready = true;
        // The first one back is enough to let others join again, while a start still waits for
        // every player's is_ready.
        Room.IsOut = false;
    }

    /// <summary>Proposes other content. Everybody else has to agree in time.</summary>
    public override async void RequestChangeChannelAsync(
        WaitingRoomChannelBase waitingRoomInfo, Delegate_RequestChangeChannelAsync__out__ return_action__, Current current__)
    {
        var (hindrance, member) = DungeonRules.FindHindrance(Room, waitingRoomInfo.tblIDX, waitingRoomInfo.level);
        // Leadership is judged first, then a running vote, and only then what hinders the proposed
        // content.
        var refusal = !IsLeader ? eSERVER_ERROR.GAME_ROOM_NO_ONWER : Room.IsVoting ? eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_ALREADY_REQUEST : hindrance;
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            return_action__(refusal, member);
            return;
        }
        // Set before the first await, so that a second proposal arriving during the vote is
        // refused.
        Room.IsVoting = true;
        refusal = await Vote(waitingRoomInfo);
        Room.IsVoting = false;
        // Who left meanwhile has nothing to propose any more.
        if (refusal == eSERVER_ERROR.SUCCESS && !IsLeader) refusal = eSERVER_ERROR.GAME_ROOM_NO_ONWER;
        // Change tells the clients the new info itself; after a failed vote they all get the
        // reason, the proposer too.
        if (refusal == eSERVER_ERROR.SUCCESS) Room.Change(waitingRoomInfo.tblIDX, waitingRoomInfo.level);
        else Room.Tell(client => client.OnChangeWaitingRoomCanceled(refusal));
        return_action__(refusal, "");
    }

    /// <summary>Sends everybody into a new channel of the chosen dungeon.</summary>
    public override void RequestWaitingRoomGameStartAsync(Delegate_RequestWaitingRoomGameStartAsync__out__ return_action__, Current current__)
    {
        // Later checks overwrite earlier ones: not being leader outweighs somebody not ready, and
        // that outweighs a hindrance of the content.
        var (refusal, member) = DungeonRules.FindHindrance(Room, Room.Info.tblIDX, Room.Info.level);
        if (Room.Players.FirstOrDefault(static player => !player.Member.is_ready) is { } late) (refusal, member) = (eSERVER_ERROR.GAME_ROOM_NO_ALL_READY, late.Member.name);
        if (!IsLeader) refusal = eSERVER_ERROR.GAME_ROOM_NO_ONWER;
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            return_action__(refusal, PCTables.Create(), member);
            return;
        }
        var stage = Stage.OfDungeon(Room.Info.tblIDX, Room.Info.level)!;
        var channel = Player.Service.World.Open(stage, DungeonMatch.Of(Room.Info.tblIDX, Room.Info.level));
        // Helpers have no client that could enter, so they are put into the channel here. Only
        // those with a CharacterUID bring a person along; a mercenary passes null.
        foreach (var helper in Room.Members.Where(member => member is NetMercenary or { is_bot: true }))
            channel.Add(helper.CopyTable()!, Player.Service.World.Levels.Arrival(stage, 0), helper is NetPlayer { CharacterUID: var uid } ? Player.Service.FindPerson(uid) : null);
        Room.IsOut = true;
        foreach (var player in Room.Players)
        {
            // Everyone has to report ready again before the next start. The session is kept in
            // _game so that Leave can end it if his client never arrived there.
            player.Member.is_ready = false;
            player._game = new FieldSession(player.Player, channel);
            player.Client!.OnCreateGameRoom(Room.Info, channel.Uid, Room.Players.Count, player._game.Proxy);
        }
        return_action__(eSERVER_ERROR.SUCCESS, Player.Character.Tables.SentWhole(), "");
    }

    private async Task<eSERVER_ERROR> Vote(WaitingRoomChannelBase proposal)
    {
        // Only content and level can be proposed. The world type stays, as the room's places were
        // counted for it when it was opened.
        proposal.channelUid = Room.Info.channelUid;
        proposal.world_type = Room.Info.world_type;
        // A leader without other players asks nobody: the empty list is done at once and counts as
        // agreement.
        var votes = Task.WhenAll(Room.Players.Where(player => player != this).Select(player => player.Accepts(proposal)));
        // A no does not end the vote early. If one refuses after 2 seconds and another stays
        // silent for all 20, the outcome is the timeout, not NOT_ALLOW.
        if (await Task.WhenAny(votes, Task.Delay(s_voteTime)) != votes) return eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_TIMEOUT;
        return (await votes).All(accepted => accepted) ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_NOT_ALLOW;
    }

    /// <summary>Whoever leaves while he is asked has nothing against it.</summary>
    private async Task<bool> Accepts(WaitingRoomChannelBase proposal)
    {
        try
        {
            // Party is read after the answer has come, so a no from somebody who has left by then
            // does not count.
            return (await Client!.IsAcceptChangeWaitingRoomInfo(proposal)).ret__ || Player.Party != this;
        }
        catch (Exception)
        {
            // A client that cannot be reached must not block the others, so a failed call counts
            // as a yes.
            return true;
        }
    }
}
