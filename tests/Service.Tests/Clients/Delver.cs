using System.Numerics;
using MultiGame;

namespace Service.Tests;

/// <summary>A client in a battle that walks up to whoever is next and strikes, and notes what it is told.</summary>
internal sealed class Delver
{
    /// <summary>The first blow of a Varnoth.</summary>
    private const int Blow = 10001;

    /// <summary>What cannot be struck, because it belongs to the place.</summary>
    private static readonly int[] s_dangers = [2121, 2125, 2129];

    private readonly TestClient _hero;
    private readonly int _blow;
    private readonly Dictionary<NetworkSceneId, Vector3> _enemies = [];

    /// <summary>Begins to hear the channel that the client has just come into.</summary>
    /// <param name="blow">The first one of its class.</param>
    public Delver(TestClient hero, int blow = Blow)
    {
        (_hero, _blow) = (hero, blow);
        foreach (var monster in hero.Objects.OfType<NetMonster>()) Note(monster);
        var pushes = hero.FieldPushes;
        pushes.OnJoin_Callback__ += (thing, _) => Note(thing as NetMonster);
        pushes.OnLeave_Callback__ += (id, _, _) => _enemies.Remove(id);
        pushes.CharacterDeath_Callback__ += (id, _, _) => _enemies.Remove(id);
        pushes.OnClearSpawnGroup_Callback__ += (group, _) => Seen.Add($"cleared {group}");
        pushes.BossWarp_Callback__ += (_, _) => Seen.Add("warp");
        pushes.GameEndRemainCount_Callback__ += (left, _) => Seen.Add($"{left}");
        pushes.OnDropReward_Callback__ += (_, _, _, _) => Seen.Add("drop");
        pushes.OnGameEnd_Callback__ += (end, _) =>
        {
            Seen.Add("end");
            End = end as DungeonGameEnd;
        };
    }

    public List<string> Seen { get; } = [];

    public DungeonGameEnd? End { get; private set; }

    public int Enemies => _enemies.Count;

    /// <summary>Fights on, and is healed all the time if it is a game master, until it is over.</summary>
    /// <param name="service">Lets the time pass that nobody fights in.</param>
    /// <param name="pause">Milliseconds between two blows; the fewer, the sooner it is over.</param>
    public async Task Fight(ServiceProcess? service = null, Func<bool>? until = null, int pause = 20)
    {
        for (var start = DateTime.UtcNow; !(until?.Invoke() ?? End != null); await Task.Delay(pause))
        {
            if (DateTime.UtcNow - start > TimeSpan.FromMinutes(6)) throw new TimeoutException($"Nobody won: {string.Join(", ", Seen)}");
            if (_enemies.Count == 0)
            {
                if (service != null) await service.Advance(TimeSpan.FromSeconds(0.5));
                continue;
            }
            if (_hero.GameMasterLevel > 0) await _hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            if (_enemies.Count == 0) continue;
            var (id, place) = _enemies.First();
            _hero.Field.Transform(new TransformInfo { network_scene_id = _hero.Me.networkSceneID, position = place });
            for (var blow = 0; blow < 4; blow++) _hero.Strike(id, _blow);
        }
    }

    /// <summary>Lives on, as game masters do, and strikes nobody.</summary>
    public async Task Wait(ServiceProcess service, Func<bool> until)
    {
        for (var second = 0; !until(); second++)
        {
            if (second > 60) throw new TimeoutException($"Nothing came: {string.Join(", ", Seen)}");
            await _hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            await service.Advance(TimeSpan.FromSeconds(1));
            await Task.Delay(20);
        }
    }

    /// <summary>Monsters come up to who fights them, so their place at first is near enough.</summary>
    private void Note(NetMonster? monster)
    {
        if (monster is not { HealthPoint.Value: > 0 }) return;
        if (s_dangers.Contains(monster.tblID)) Seen.Add("danger");
        else _enemies[monster.networkSceneID] = monster.position;
    }
}
