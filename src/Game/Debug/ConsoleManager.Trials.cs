/*
 * Sends trial requests for reviving, spawning, parties and killing monsters, and leaves them
 * running without using their answers. Kills go straight to the battle server's proxy in Field,
 * the others through Requests or the PartyManager. The kill methods are coroutines:
 * KillAllMonsterAsync repeats the single round of KillMonsterAsync, and both take their targets
 * from FindMonsters.
 */
using System.Collections;
using MultiGame;
using OutGame;

namespace Game;

// What game masters can try on the servers, for buttons that a developer wants to have.
public sealed partial class ConsoleManager
{
    private const int HitsForSure = 10, HitLayer = 10;

    /// <summary>
    /// Looked up anew at each use; null as soon as the level, its network manager or the proxy is
    /// missing, so callers must check.
    /// </summary>
    private static ServerPrx? Field => Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy;

    public void KillMonster() => Global.StartRoutine(KillMonsterAsync());

    /// <summary>Again and again until none is left, or the player falls.</summary>
    public void KillAllMonster() => Global.StartRoutine(KillAllMonsterAsync());

    public void Revival()
    {
        if (OwnPlayer.Current is { } player) Requests.Ask(channel => channel.CharacterRevive(player.NetworkSceneId), quiet: true).LeaveRunning();
    }

    /// <summary>As if a companion had let go of helping the player up.</summary>
    public void RevivalLeave()
    {
        if (OwnPlayer.Current is not { } player) return;
        // The first of the own side whose id differs from the player's; without one there is
        // nobody to name, and nothing is sent.
        var companion = Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our)?.Find(other => other.NetworkSceneId != player.NetworkSceneId);
        if (companion is null) return;
        Requests.Ask(
            channel => channel.CharacterRevivalAreaLeave(player.NetworkSceneId, companion.NetworkSceneId, player.Transform.Position),
            quiet: true).LeaveRunning();
    }

    public void CreateMonsterAsync(int monster_id) =>
        Requests.Ask(channel => channel.CreateMonsterAsync(monster_id, (short)Global.GameManager.IngameSetting.MonsterLevel), quiet: true).LeaveRunning();

    public void CreateParty() => Global.PartyManager.RequestCreatePartyAsync(eWorldType.Dungeon, Channel.eWaitingRoomMode.Invite, 0, 0).LeaveRunning();

    public void JoinPartyChannelAsync() =>
        Requests.AskLobby(lobby => lobby.JoinWaitingRoomChannelAsync(1), quiet: true).LeaveRunning();

    public void PartyBuyMercenary()
    {
        // An empty table matches no first row, so nothing is asked for.
        if (TBL.Mercenary.Mercenary.Array_ is [var first, ..]) Requests.AskParty(room => room.BuyMercenary(first.ID), quiet: true).LeaveRunning();
    }

    public IEnumerator KillMonsterAsync()
    {
        if (Field is null || OwnPlayer.Current is not { } player) yield break;
        foreach (var monster in FindMonsters()) Kill(player, monster);
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// The conditions are checked again before each round. Bosses are not counted, so it ends while
    /// they still stand.
    /// </summary>
    public IEnumerator KillAllMonsterAsync()
    {
        while (OwnPlayer.Current is { Battle.IsDeathState: false } && Field is not null && FindMonsters().Count > 0) yield return KillMonsterAsync();
    }

    /// <summary>
    /// Gives an empty list instead of null when there is no level or commander manager.
    /// </summary>
    private static List<Commander> FindMonsters() =>
        Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders(EPlayerKind.Enemy, static enemy => enemy is Monster { IsBoss: false } && !enemy.Battle.IsDeathState) ?? [];

    private static void Kill(Player player, Commander monster)
    {
        // Each hit asks for the monster's whole health as damage. The condition also guards
        // attacks[0]: without attacks, or once the player is dead, no more hits are sent.
        for (var i = 0; i < HitsForSure && player.Battle is { IsDeathState: false, attacks.Count: > 0 }; i++)
            Field?.CharacterDamage(new CharacterDamageRequestInfo
            {
                networkSceneId = monster.NetworkSceneId,
                attackerNetworkSceneId = player.NetworkSceneId,
                damage = (float)monster.Battle.HealthPoint,
                isCritical = true,
                attackMotionLayer = HitLayer,
                attackID = player.Battle.attacks[0].Info.TableIDX,
            });
    }
}
