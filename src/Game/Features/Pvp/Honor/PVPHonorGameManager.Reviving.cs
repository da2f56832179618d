using System.Numerics;

namespace Game;

// Who falls gets up by himself after a while. Who only stands about is sent home.
public partial class PVPHonorGameManager
{
    private const float WarnedAfter = 30, RemovedAfter = 60;
    private const int IdleWarning = 3001005, IdleRemoval = 3001006;

    private static readonly TimeSpan s_nextTry = TimeSpan.FromSeconds(1);

    /// <summary>Also those whom another client plays: he may leave them to this one.</summary>
    private readonly List<PVPHonorBotReviver> reviverList = [];

    /// <summary>The own character lies, and waits.</summary>
    private bool isRegen;

    /// <summary>It has asked to get up.</summary>
    private bool sendRegen;

    private DateTime autoRegen = new(2150, 1, 1);
    private int timeCount;
    private float afkCounter;
    private int _idleWarning = -1;

    private static TimeSpan ReviveTime => TimeSpan.FromSeconds(GetBaseValue()?.ReviveTime ?? 0);

    public override void OnNetCharacterDeath(int deathSceneId, int attackerSceneId)
    {
        base.OnNetCharacterDeath(deathSceneId, attackerSceneId);
        if (FindPlayerStat(deathSceneId) is { } line) line.DeathCount++;
        UpdateScoreBoard();
        if (FindPlayer(deathSceneId) is not { } fallen) return;
        if (fallen == playerCommander) (isRegen, sendRegen, autoRegen, timeCount) = (true, false, NetworkDevice.Now + ReviveTime, 0);
        else if (fallen.isBot) reviverList.Add(new PVPHonorBotReviver(NetworkDevice.Now + ReviveTime, fallen));
    }

    public override void OnNetPlayerRevive(int sceneId, CharacterState state, HealthPoint remainHealthPoint, bool isChangePosition, Vector3 position, float radY)
    {
        base.OnNetPlayerRevive(sceneId, state, remainHealthPoint, isChangePosition, position, radY);
        if (playerCommander.Live()?.NetworkSceneId == sceneId) (isRegen, sendRegen, autoRegen, timeCount) = (false, false, NetworkDevice.Now, 0);
        else reviverList.RemoveAll(fallen => fallen.player.Live() is not { } player || player.NetworkSceneId == sceneId);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isProcessRound) return;
        CountIdleTime();
        var now = NetworkDevice.Now;
        if (endTime > now) PvpHonorhud?.UpdateTime(endTime - now);
        if (Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>() is not { MultiGameProxy: not null } network) return;
        RaiseBots(network, now);
        if (isRegen) RaiseOwn(network, now);
    }

    private void CountIdleTime()
    {
        if (Input.AnyHeld || Input.TouchCount > 0 || Ingame.AutoBattleMode != eAutoModeType.None)
        {
            // He is back, and needs his keys for the fight.
            if (afkCounter >= WarnedAfter) Global.UIManager.CloseMsgPopup(_idleWarning, true);
            afkCounter = 0;
        }
        if (afkCounter < WarnedAfter && afkCounter + Clock.Delta > WarnedAfter) _idleWarning = Global.UIManager.OpenMsgPopup(IdleWarning);
        if (afkCounter > RemovedAfter)
        {
            afkCounter = 0;
            // It would hide in town what has happened since.
            Global.UIManager.CloseMsgPopup(_idleWarning, true);
            Ingame.OpenMessageID = IdleRemoval;
            OutgameTransition_RecentPlayZone();
        }
        afkCounter += Clock.Delta;
    }

    /// <summary>They are on the list until they stand.</summary>
    private void RaiseBots(BattleNetworkManager network, DateTime now)
    {
        for (var i = 0; i < reviverList.Count; i++)
        {
            if (reviverList[i].reviveTime >= now || reviverList[i].player.Live() is not { Stat.HasAuthority: true } player) continue;
            reviverList[i] = new PVPHonorBotReviver(now + s_nextTry, player);
            network.OnCharacterRevive(player).LeaveRunning();
        }
    }

    /// <summary>Counts on the page, and asks when the time has come.</summary>
    private void RaiseOwn(BattleNetworkManager network, DateTime now)
    {
        if (sendRegen || playerCommander.Live() is not { } player) return;
        if (autoRegen < now)
        {
            Rise(network, player).LeaveRunning();
            return;
        }
        var count = (int)Math.Ceiling((autoRegen - now).TotalSeconds);
        if (count == timeCount || Global.UIManager.FindChildHUD<UIReviveWidget>(eHUDName.Revive) is not { } widget) return;
        timeCount = count;
        widget.SetResultCount(count);
        if (count <= 1) widget.DisableRevive();
    }

    /// <summary>Whoever was a moment too early asks again.</summary>
    private async Task Rise(BattleNetworkManager network, Player player)
    {
        sendRegen = true;
        if (await network.OnCharacterRevive(player)) return;
        (sendRegen, autoRegen) = (false, NetworkDevice.Now + s_nextTry);
    }
}
