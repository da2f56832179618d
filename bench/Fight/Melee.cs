using System.Numerics;
using Game;
using Game.Tests.World.Commanders;
using Gallery.Bodies;
using Maths;
using MultiGame;

namespace Bench.Fight;

/// <summary>
/// Players and monsters who are at each other all the time, as a channel would tell of it: strokes, skills with their marks on the ground,
/// wounds that throw and knock down. Nobody dies of it.
/// </summary>
internal sealed class Melee
{
    private const int Columns = 10, Health = 100_000;
    private const float Apart = 1.5f;

    /// <summary>Frames from a stroke to the next, from the beginning of a stroke to its blow, and strokes to a skill.</summary>
    private const int Pace = 36, Impact = 18, StrokesToSkill = 8;

    private static readonly int[] s_strokes = [CharacterAnimatorHash.ACombo01, CharacterAnimatorHash.ACombo02, CharacterAnimatorHash.ACombo03];
    private static readonly int[] s_casts = [.. Enumerable.Range(1, 5).Select(number => TextHash.Of($"Skill0{number}"))];
    private static readonly int[] s_kinds = [2001, 2002, 2003, 2005, 2006, 2012];

    private readonly Newcomers _newcomers = new(lastId: 500_000);
    private readonly BattleGameManager _game = Level.Instance.GetGameMgr<BattleGameManager>()!;
    private readonly List<Commander> _players = [], _monsters = [];
    private int _frame;

    /// <summary>Fills the ground before a place, row by row.</summary>
    public Melee(Vector3 place, int players, int monsters)
    {
        for (var i = 0; i < players + monsters; i++)
        {
            var at = place + new Vector3(-i / Columns * Apart, 0, (i % Columns - (Columns - 1) / 2f) * Apart);
            // Each player has three monsters beside him.
            if (i % 4 == 0 && _players.Count < players) _players.Add(Enter(PlayerAt(at, i)));
            else _monsters.Add(Enter(_newcomers.MonsterOf(s_kinds[i % s_kinds.Length], at, i * 37)));
        }
    }

    public IEnumerable<Commander> All => _players.Concat(_monsters);

    /// <summary>One frame of it.</summary>
    public void Step()
    {
        _frame++;
        Act(_players, _monsters);
        Act(_monsters, _players);
    }

    private void Act(List<Commander> side, List<Commander> foes)
    {
        for (var i = 0; i < side.Count; i++)
        {
            var since = _frame + i * 7;
            if (since % Pace == 0) Begin(side[i], since / Pace);
            if (since % Pace == Impact) Strike(side[i], foes[(i * foes.Count / side.Count + since / Pace % 3) % foes.Count], since / Pace);
        }
    }

    private void Begin(Commander fighter, int stroke)
    {
        var isSkill = stroke % StrokesToSkill == 0 && fighter.Battle.skills.Count > 0;
        if (isSkill) _game.OnNetPlayerUseSkill(fighter.NetworkSceneId, fighter.Battle.skills[stroke / StrokesToSkill % fighter.Battle.skills.Count].Info.TableIDX, NetworkDevice.Now);
        var pose = isSkill ? s_casts[stroke / StrokesToSkill % s_casts.Length] : s_strokes[stroke % s_strokes.Length];
        _game.HandleAnimState(fighter.NetworkSceneId, pose, 0, fighter.GetPosition(), fighter.TF.EulerAngles.Y * Rotation.Radians);
    }

    private void Strike(Commander attacker, Commander victim, int stroke)
    {
        if (attacker.Battle.attacks.Count == 0) return;
        var attack = attacker.Battle.attacks[stroke % attacker.Battle.attacks.Count].Info.TableIDX;
        _game.OnNetPlayerDamage(
            victim.NetworkSceneId, attacker.NetworkSceneId, eAttackDamageType.AttackInfo, 80 + stroke % 40, stroke % 6 == 0, 1, attack, 0,
            Health - stroke % 50 * 1000, 0, default);
    }

    private NetPlayer PlayerAt(Vector3 place, int number)
    {
        var player = _newcomers.PlayerOf(Troupe.Classes[number / 4 % Troupe.Classes.Length], place, number * 37, number % 3 + 1);
        player.CharacterUID = (ulong)(player.networkSceneID * 10L);
        return player;
    }

    private Commander Enter(NetCharacter peer)
    {
        peer.HealthPoint = peer.MaxHealthPoint = Health;
        _game.OnNetJoinPlayer(peer);
        return Global.ObjectManager.FindByNID<Commander>(peer.networkSceneID)!;
    }
}
