using DB.game;
using MultiGame;
using WaitingRoomChannel;

namespace Service;

// What the leader decides, and what the others have to agree to.
internal sealed partial class PartySession
{
    private static readonly TimeSpan s_voteTime = TimeSpan.FromSeconds(20);

    public override void BanPlayerAsync(NetworkSceneId network_scene_id, Delegate_BanPlayerAsync__out__ return_action__, Current current__)
    {
        var banned = Room.Players.FirstOrDefault(player => player.Member.networkSceneID == network_scene_id);
        var refusal = !IsLeader ? eSERVER_ERROR.FAILURE
            : banned == this ? eSERVER_ERROR.GAME_ROOM_BAN_NO_SELF
            : banned == null ? eSERVER_ERROR.GAME_ROOM_NO_EXIST_BAN_PLAYER
            : eSERVER_ERROR.SUCCESS;
        if (refusal == eSERVER_ERROR.SUCCESS)
        {
            banned!.Client!.OnBanFromOwner();
            banned.Leave();
        }
        return_action__(refusal);
    }

    public override void RequestReadyAsync(Current current__) => Member.is_ready = true;

    /// <summary>Proposes other content. Everybody else has to agree in time.</summary>
    public override async void RequestChangeChannelAsync(
        WaitingRoomChannelBase waitingRoomInfo, Delegate_RequestChangeChannelAsync__out__ return_action__, Current current__)
    {
        if (!IsLeader || Stage.OfDungeon(waitingRoomInfo.tblIDX, waitingRoomInfo.level) == null)
        {
            return_action__(eSERVER_ERROR.FAILURE, "");
            return;
        }
        if (Room.IsVoting)
        {
            return_action__(eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_ALREADY_REQUEST, "");
            return;
        }
        Room.IsVoting = true;
        var refusal = await Vote(waitingRoomInfo);
        Room.IsVoting = false;
        if (refusal == eSERVER_ERROR.SUCCESS) Room.Change(waitingRoomInfo.tblIDX, waitingRoomInfo.level);
        else Room.Tell(client => client.OnChangeWaitingRoomCanceled(refusal));
        return_action__(refusal, "");
    }

    /// <summary>Sends everybody into a new channel of the chosen dungeon.</summary>
    public override void RequestWaitingRoomGameStartAsync(Delegate_RequestWaitingRoomGameStartAsync__out__ return_action__, Current current__)
    {
        var late = Room.Players.FirstOrDefault(player => !player.Member.is_ready);
        var stage = Stage.OfDungeon(Room.Info.tblIDX, Room.Info.level);
        if (!IsLeader || late != null || stage == null)
        {
            return_action__(IsLeader && late != null ? eSERVER_ERROR.GAME_ROOM_NO_ALL_READY : eSERVER_ERROR.FAILURE, PCTables.Create(), late?.Member.name ?? "");
            return;
        }
        var channel = Player.Service.World.Open(stage, DungeonMatch.Of(Room.Info.tblIDX, Room.Info.level));
        foreach (var helper in Room.Members.Where(member => member is NetMercenary or { is_bot: true }))
            channel.Add(helper.CopyTable()!, Player.Service.World.Levels.Arrival(stage, 0));
        foreach (var player in Room.Players)
        {
            player.Member.is_ready = false;
            player.Client!.OnCreateGameRoom(Room.Info, channel.Uid, Room.Players.Count, new FieldSession(player.Player, channel).Proxy);
        }
        return_action__(eSERVER_ERROR.SUCCESS, PCTables.Create(), "");
    }

    private async Task<eSERVER_ERROR> Vote(WaitingRoomChannelBase proposal)
    {
        proposal.channelUid = Room.Info.channelUid;
        proposal.world_type = Room.Info.world_type;
        var votes = Task.WhenAll(Room.Players.Where(player => player != this).Select(player => player.Accepts(proposal)));
        if (await Task.WhenAny(votes, Task.Delay(s_voteTime)) != votes) return eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_TIMEOUT;
        return (await votes).All(accepted => accepted) ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_NOT_ALLOW;
    }

    /// <summary>Whoever leaves while he is asked has nothing against it.</summary>
    private async Task<bool> Accepts(WaitingRoomChannelBase proposal)
    {
        try
        {
            return (await Client!.IsAcceptChangeWaitingRoomInfo(proposal)).ret__ || Player.Party != this;
        }
        catch (Exception)
        {
            return true;
        }
    }
}
