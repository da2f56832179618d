/*
 * Drives one client through floors of Velmarch or the tower, or through a daily dungeon, and keeps
 * what the server pushes. The public methods open a channel, enter it and subscribe to its pushes;
 * a Delver does the fighting. The handlers only write to the shared state, and the loops poll that
 * state to know when to go on.
 */
using MultiGame;
using OutGame;
using Shared;

namespace Service.Tests;

/// <summary>A client that plays the challenges: it answers as the game does, and fights on.</summary>
internal sealed class Climber(ServiceProcess service, TestClient hero)
{
    /// <summary>
    /// Set when a Velmarch floor is cleared, and taken back just before the next floor is
    /// requested. The tower never sets it.
    /// </summary>
    private bool _isAsked;

    /// <summary>Each floor that began, and whether it was won.</summary>
    public List<(int Floor, bool IsWon)> Floors { get; } = [];

    /// <summary>
    /// Its count is also what ends the climb, so a cleared floor without a reward does not count.
    /// </summary>
    public List<RewardInfo> Rewards { get; } = [];

    /// <summary>
    /// Zero until the start push has come, which is what Begin waits for.
    /// </summary>
    public int Objective { get; private set; }

    /// <summary>
    /// Holds RemainObjectiveQuantity of the latest update just as it came.
    /// </summary>
    public int Done { get; private set; }

    /// <summary>
    /// Stays null if the game ends with another kind of result, since the handler casts with "as".
    /// </summary>
    public PVEDailyDungeonGameEnd? End { get; private set; }

    public async Task ClimbVelmarch(short first, int floors)
    {
        await Enter((await hero.Lobby.CreateVelmarchChannelAsync(first)).out_client_prx, floors);
    }

    public async Task ClimbTower(int levels)
    {
        await Enter((await hero.Lobby.CreateChallengeTowerChannelAsync()).out_client_prx, levels);
    }

    /// <summary>
    /// The lab is won by fighting, the other kinds by using their things. Only the latter leave the
    /// channel before returning.
    /// </summary>
    public async Task<PVEDailyDungeonGameEnd> Run(eDailyDungeonType kind, int level)
    {
        var delver = await Begin(kind, level);
        if (kind == eDailyDungeonType.MagicLab)
        {
            await delver.Fight(service, () => End != null);
            return End!;
        }
        await UseThings(kind);
        await Until.True(() => End != null);
        await hero.Field.LeaveAsync();
        return End!;
    }

    /// <summary>Breaks or lights all that the errand is about. Guards and whoever likes the dark are left where they are.</summary>
    public async Task UseThings(eDailyDungeonType kind)
    {
        // Iterates over a copy, because the client's objects may change during the awaits.
        foreach (var thing in hero.Objects.OfType<NetPropObject>().ToArray())
        {
            // The hero has to stand at the thing before using it, and is healed there so that
            // guards don't kill it on the way.
            hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = thing.position });
            await hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            if (kind == eDailyDungeonType.Treasure) for (var blow = 0; blow < 4; blow++) hero.Field.PropDamage(hero.Me.networkSceneID, thing.networkSceneID);
            else await hero.Field.RequestActionAsync(thing.networkSceneID, eObjectActionType.PropInteract, thing.position);
        }
    }

    /// <summary>
    /// Handlers are added before PlayerReady, so the start push can't slip by unheard. Throws if
    /// the server refuses the channel.
    /// </summary>
    public async Task<Delver> Begin(eDailyDungeonType kind, int level)
    {
        var entered = await hero.Lobby.CreateDailyDungeonChannelAsync(kind, level);
        if (entered.ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException($"The errand is closed: {entered.ret__}");
        await hero.Enter(entered.outClientPrx);
        var delver = new Delver(hero);
        hero.FieldPushes.OnStartPVEDailyDungeon_Callback__ += (_, _, objective, _, _) => Objective = objective;
        hero.FieldPushes.OnGameUpdate_Callback__ += (update, _) => Done = ((PVEDailyDungeonUpdate)update).RemainObjectiveQuantity;
        hero.FieldPushes.OnGameEnd_Callback__ += (end, _) => End = end as PVEDailyDungeonGameEnd;
        await hero.Field.PlayerReady();
        await Until.True(() => Objective > 0);
        return delver;
    }

    private async Task Enter(ServerPrx channel, int floors)
    {
        await hero.Enter(channel);
        var delver = new Delver(hero);
        hero.FieldPushes.PVEVelmarchLevelStart_Callback__ += (floor, _) => Floors.Add((floor, false));
        hero.FieldPushes.PVEChallengeTowerLevelStart_Callback__ += (level, _, _, _) => Floors.Add((level, false));
        hero.FieldPushes.OnGameEnd_Callback__ += (end, _) => OnEnd(end);
        while (Rewards.Count < floors)
        {
            if (_isAsked)
            {
                _isAsked = false;
                hero.Field.RequestPveNextFloor();
            }
            // Remembers the count so that the fight stops at the next reward. With two floors, the
            // second reward ends the outer loop and no third floor is requested.
            var won = Rewards.Count;
            await delver.Fight(service, () => _isAsked || Rewards.Count > won);
        }
        await hero.Field.LeaveAsync();
    }

    private void OnEnd(GameEndBase end)
    {
        if (end is VelmarchStageClear clear)
        {
            _isAsked = true;
            if (clear.outRewardInfoList.Count > 0) Win(clear.outRewardInfoList[0]);
        }
        if (end is ChallengeTowerStageClear level) Win(level.out_reward_info);
    }

    private void Win(RewardInfo reward)
    {
        // Needs a floor that has begun, or the index fails. The tuple is replaced whole because
        // the list hands out copies.
        Rewards.Add(reward);
        Floors[^1] = (Floors[^1].Floor, true);
    }
}
