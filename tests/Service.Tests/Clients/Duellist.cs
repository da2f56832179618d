using MultiGame;
using Shared;

namespace Service.Tests;

/// <summary>A client in a crimson duel, and what it hears there.</summary>
internal sealed class Duellist(TestClient client, ServiceProcess? service)
{
    /// <summary>Nobody strikes faster.</summary>
    private static readonly TimeSpan s_stroke = TimeSpan.FromSeconds(0.34);

    private bool _hasBegun;

    public PvPCrimsonBattleGameEnd? Result { get; private set; }

    private NetBot Reflection => client.Objects.OfType<NetBot>().Single();

    /// <summary>Comes back when the duel has begun.</summary>
    /// <param name="service">Lets the time pass that strokes take, for who does not want to wait.</param>
    public static async Task<Duellist> Challenge(TestClient client, CharacterUid opponent, ServiceProcess? service = null)
    {
        var found = await client.Lobby.JoinPVPCrimsonBattle(opponent);
        if (found.ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException($"No duel: {found.ret__}");
        await client.Enter(found.out_client_prx);
        var duellist = new Duellist(client, service);
        client.FieldPushes.OnPvPRoundStart_Callback__ += (_, _, _) => duellist._hasBegun = true;
        client.FieldPushes.OnGameEnd_Callback__ += (end, _) => duellist.Result = end as PvPCrimsonBattleGameEnd;
        await Until.True(() => duellist._hasBegun, duellist.Pass);
        return duellist;
    }

    /// <summary>Walks up to the reflection and strikes until it falls.</summary>
    public async Task Defeat()
    {
        client.Field.Transform(new TransformInfo { network_scene_id = client.Me.networkSceneID, position = Reflection.position });
        await Until.True(() =>
        {
            client.Strike(Reflection.networkSceneID);
            return Result != null;
        }, Pass);
    }

    private Task Pass() => service?.Advance(s_stroke) ?? Task.Delay(5);
}
