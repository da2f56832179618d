/*
 * Shows a gauge for each companion it has found alive and refreshes the connection display on a
 * timer. UpdatePartyHpGauge fills _partyHpGaugeList and RemovePlayer takes entries out. OnUpdate
 * starts a request that writes ping times into the party's slots, after which the listed gauges
 * update themselves.
 */
using MultiGame;

namespace Game;

/// <summary>The health of each companion, and how well he is connected.</summary>
public partial class UIPartyHUD : UIHUD
{
    [Authored] private CompanionHpGaugeWidget _assetpartyHpWidget = null!;

    /// <summary>Seconds between two looks at the connections.</summary>
    [Authored] private float _checkTimeForPartyConnect = 5;

    private readonly List<CompanionHpGaugeWidget> _partyHpGaugeList = [];
    private bool _enablePartyConnectCheck;
    /// <summary>
    /// Starts at 3, so with a limit of 5 the first request comes after a little over two seconds,
    /// later ones after a little over five.
    /// </summary>
    private float _elapsedCheckTime;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        _enablePartyConnectCheck = Global.GameManager.IngameSetting.TblGameMode?.UsableConnectCondition == true;
        // The first look comes soon.
        _elapsedCheckTime = 3;
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!_enablePartyConnectCheck) return;
        // The frame that passes the limit still returns here; the request goes out on the next
        // one.
        if (_elapsedCheckTime <= _checkTimeForPartyConnect)
        {
            _elapsedCheckTime += deltaTime;
            return;
        }
        _elapsedCheckTime = 0;
        UpdatePartyConnectCondition().LeaveRunning();
    }

    /// <summary>Adds a gauge for everybody who has none.</summary>
    public void UpdatePartyHpGauge()
    {
        foreach (var companion in Game.Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our) ?? [])
        {
            // A companion without Battle fails the pattern just as a dead one does. Gauges that
            // exist already are not removed here.
            if (companion == null || companion == OwnPlayer.Current || companion.IsMonster || companion.Battle is not { IsDeathState: false }) continue;
            if (_partyHpGaugeList.Exists(gauge => gauge.TargetCharacter == companion)) continue;
            var gauge = _assetpartyHpWidget.Copy(Transform);
            gauge.Show(true);
            gauge.TargetCharacter = companion;
            _partyHpGaugeList.Add(gauge);
        }
    }

    public void RemovePlayer(int network_scene_id)
    {
        if (_partyHpGaugeList.Find(gauge => gauge.TargetCharacter.Live()?.NetworkSceneId == network_scene_id) is not { } gone) return;
        _partyHpGaugeList.Remove(gone);
        EngineObject.Destroy(gone.Owner);
    }

    public int GetPartyGaugeCount() => _partyHpGaugeList.Count;

    public async Task UpdatePartyConnectCondition()
    {
        await Global.PartyManager.RequestMultiGameConnectCondition();
        // Read after the await, so gauges added or removed meanwhile are accounted for; the check
        // skips those already destroyed.
        foreach (var gauge in _partyHpGaugeList)
            if (gauge) gauge.UpdatePlayerConnectCondition();
    }
}
