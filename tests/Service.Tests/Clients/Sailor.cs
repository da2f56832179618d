/*
 * Puts a client into an honor battle and records what the service pushes to it. Seek joins, enters
 * the channel and adds the handlers, which fill the properties from then on. Defeat works by these
 * records, so both sides have to call Forget before a further fall can be awaited.
 */
using MultiGame;
using Shared;

namespace Service.Tests;

/// <summary>A client in an honor battle, and what it hears there.</summary>
internal sealed class Sailor(TestClient client, List<NetPlayer> companions)
{
    public TestClient Client => client;

    public List<NetPlayer> Companions => companions;

    public eTeamType Team => client.Me.team_type;

    /// <summary>When the battle is over; default before it begins.</summary>
    public DateTime End { get; private set; }

    public List<PvPHonorBattleScore> Scores { get; } = [];

    public List<NetworkSceneId> Gone { get; } = [];

    public PvPHonorGameEnd? Result { get; private set; }

    /// <summary>
    /// Set by the death of this client's own character and cleared only by Forget. If it is still
    /// set, Defeat stops after a single strike.
    /// </summary>
    private bool HasFallen { get; set; }

    public static async Task<Sailor> Seek(TestClient client)
    {
        var found = await client.Lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor);
        if (found.ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException($"No battle: {found.ret__}");
        await client.Enter(found.out_client_prx);
        var sailor = new Sailor(client, found.outPlayers);
        var pushes = client.FieldPushes;
        pushes.OnPvPHonorStart_Callback__ += (end, _) => sailor.End = end;
        pushes.OnPvPHonorCharacterKill_Callback__ += (scores, _, _, _) => sailor.Scores.AddRange(scores);
        // The id is read from Me at each death, and the or keeps an earlier fall when somebody
        // else dies.
        pushes.CharacterDeath_Callback__ += (id, _, _) => sailor.HasFallen |= id == client.Me.networkSceneID;
        pushes.OnLeave_Callback__ += (id, _, _) => sailor.Gone.Add(id);
        // An end of another kind of game leaves null here.
        pushes.OnGameEnd_Callback__ += (end, _) => sailor.Result = end as PvPHonorGameEnd;
        return sailor;
    }

    /// <summary>Awaits the next fall.</summary>
    public void Forget()
    {
        HasFallen = false;
        Scores.Clear();
    }

    /// <summary>Meets somebody where he began, and strikes until he falls.</summary>
    public async Task Defeat(Sailor victim)
    {
        // Each client reports its own move, and both go to the place of the victim, so that they
        // stand together.
        foreach (var one in (TestClient[])[client, victim.Client])
            one.Field.Transform(new TransformInfo { network_scene_id = one.Me.networkSceneID, position = victim.Client.Me.position });
        await Until.True(() =>
        {
            client.Strike(victim.Client.Me.networkSceneID);
            return victim.HasFallen;
        });
        // The scores come in a push of their own, so the fall alone does not mean that both sides
        // have heard them. Equal counts need lists that were cleared together.
        await Until.True(() => Scores.Count > 0 && victim.Scores.Count == Scores.Count);
    }
}
