using System.Diagnostics;
using Channel;
using DB;
using Engine;
using Game;
using MultiGame;
using Shared;
using TBL.DungeonTable;
using TBL.PotionTable;

namespace Bench.Fight;

/// <summary>
/// The program as it is shipped, without its window, beside a service of its own. Its character has come so far in the story, and
/// fights by itself.
/// </summary>
internal sealed partial class Champion : IDisposable
{
    private static readonly TimeSpan s_longest = TimeSpan.FromMinutes(10);

    private int _least;

    private static Player? Own => Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live();

    /// <summary>In hundredths of all that it can have.</summary>
    private static int Health => Own is { Battle: var body } ? 100 * (int)body.HealthPoint / Math.Max(1, (int)body.MaxHealthPoint) : 0;

    private static int Potions => RecordHost.Player.consume_inventory.Where(static stack => Array.Exists(QuickPotion.Array_, potion => potion.ItemID == stack.item_id)).Sum(static stack => stack.count);

    /// <summary>Fights whoever is called, one after the other, until one side has fallen.</summary>
    public Duel Meet(int monster, short level, int count)
    {
        var left = 0;
        return Fight(() =>
        {
            for (; count > 0 && left == 0; count--)
            {
                var foe = Call(monster, level);
                // Some take another body amid the fight.
                FightUntil(() => Own is { Battle.IsDeathState: true } || Find(foe) is { Battle.IsDeathState: true });
                left = LeftOf(Find(foe));
            }
            return left;
        });
    }

    /// <summary>Sets out with as many as can be hired, and fights until it is won or lost. They fight on when the character has fallen.</summary>
    public Duel Delve(eWorldType world, int dungeon, short difficulty)
    {
        var before = Level.Instance;
        Await(Global.PartyManager.RequestCreatePartyAsync(world, eWaitingRoomMode.Invite, dungeon, difficulty));
        Await(Global.PartyManager.RequestWaitingRoomPlayers());
        Global.NetworkDevice.GetPartyPrx().Value!.RequestReadyAsync();
        foreach (var helper in TBL.Mercenary.Mercenary.Array_.Where(helper => helper.GoesTo(DungeonInfo.Map_[dungeon], difficulty))) Await(Requests.AskParty(room => room.BuyMercenary(helper.ID), quiet: true));
        Await(Global.PartyManager.RequestWaitingRoomGameStartAsync());
        RunUntil(() => Level.Instance.Live() is { IsInBattle: true } place && place != before && IsThere);
        return Fight(() =>
        {
            var (battle, boss) = (Level.Instance.GetGameMgr<BattleGameManager>()!, default(Commander));
            FightUntil(() =>
            {
                boss = battle.EnemyBossCharacter ?? boss;
                return !battle || !battle.IsInBattle;
            });
            return Global.GameManager.IngameSetting.GameResult == eGameResult.GameResult_Win ? 0 : LeftOf(boss);
        });
    }

    private Duel Fight(Func<int> fight)
    {
        var (watch, begin, potions) = (Stopwatch.StartNew(), Clock.UnscaledTime, Potions);
        _least = Health;
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.AutoSkill;
        var left = fight();
        var seconds = watch.Elapsed.TotalSeconds;
        return new Duel((int)seconds, _least, left, potions - Potions, (int)(100 * (Clock.UnscaledTime - begin) / seconds));
    }

    private void FightUntil(Func<bool> isOver)
    {
        var watch = Stopwatch.StartNew();
        RunUntil(() =>
        {
            if (Own) _least = Math.Min(_least, Health);
            if (isOver()) return true;
            if (!Own) throw new InvalidOperationException($"The character is gone.\n{File.ReadAllText(Path.Combine(_data, "client", "log.txt"))}");
            return watch.Elapsed > s_longest;
        });
    }

    /// <summary>In hundredths of its health; whoever is out of sight has lost nothing.</summary>
    private static int LeftOf(Commander? foe) => foe ? (int)MathF.Ceiling(100f * foe.Battle.HealthPoint / foe.Battle.MaxHealthPoint) : 100;

    private NetworkSceneId Call(int monster, short level)
    {
        NetworkSceneId id = default;
        Await(Requests.Ask(channel => channel.CreateMonsterAsync(monster, level), reply =>
        {
            id = reply.out_monster.networkSceneID;
            Level.Instance.BaseGameMgr!.OnNetJoinPlayer(reply.out_monster);
        }, quiet: true));
        return id;
    }

    private static Commander? Find(NetworkSceneId id) => Global.ObjectManager.FindByNID<Commander>(id).Live();
}
