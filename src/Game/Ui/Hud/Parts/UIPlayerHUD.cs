/*
 * Links the own character's health and level to a gauge, a warning effect and the level-up sign.
 * InitializeHUD copies the gauge from its template and calls UpdateHUD, which binds the current
 * player. After that the events drive it: a health change goes to ShowHealth, a new level to
 * OnPlayerLevelUP. The listeners are added at creation and detached at destruction. Calls to the
 * gauge are skipped while there is none.
 */
using DB;

namespace Game;

/// <summary>The own character's level, health and rank.</summary>
public partial class UIPlayerHUD : UIHUD
{
    /// <summary>Whoever reaches one of these is reported, for the service that tells where players come from.</summary>
    private static readonly Dictionary<int, string> s_reportedLevels = new()
    {
        [5] = AdjustManagerSetting.LEVEL_005_TOKEN,
        [10] = AdjustManagerSetting.LEVEL_010_TOKEN,
        [15] = AdjustManagerSetting.LEVEL_015_TOKEN,
        [20] = AdjustManagerSetting.LEVEL_020_TOKEN,
        [25] = AdjustManagerSetting.LEVEL_025_TOKEN,
        [30] = AdjustManagerSetting.LEVEL_030_TOKEN,
        [35] = AdjustManagerSetting.LEVEL_035_TOKEN,
        [40] = AdjustManagerSetting.LEVEL_040_TOKEN,
        [50] = AdjustManagerSetting.LEVEL_050_TOKEN,
        [60] = AdjustManagerSetting.LEVEL_060_TOKEN,
        [70] = AdjustManagerSetting.LEVEL_070_TOKEN,
        [80] = AdjustManagerSetting.LEVEL_080_TOKEN,
        [90] = AdjustManagerSetting.LEVEL_090_TOKEN,
        [100] = AdjustManagerSetting.LEVEL_100_TOKEN,
        [110] = AdjustManagerSetting.LEVEL_110_TOKEN,
        [120] = AdjustManagerSetting.LEVEL_120_TOKEN,
        [130] = AdjustManagerSetting.LEVEL_130_TOKEN,
        [140] = AdjustManagerSetting.LEVEL_140_TOKEN,
        [150] = AdjustManagerSetting.LEVEL_150_TOKEN,
        [160] = AdjustManagerSetting.LEVEL_160_TOKEN,
        [170] = AdjustManagerSetting.LEVEL_170_TOKEN,
        [180] = AdjustManagerSetting.LEVEL_180_TOKEN,
        [190] = AdjustManagerSetting.LEVEL_190_TOKEN,
        [200] = AdjustManagerSetting.LEVEL_200_TOKEN,
    };

    [Authored] private PlayerHpGaugeWidget _assetPlayerHpGauge = null!;
    [Authored] private WarningAlarmEffect _warningAlarmEffect = new();
    private PlayerHpGaugeWidget? _playerHpGauge;
    /// <summary>
    /// May still point to a sign that has closed, so it is read through LevelSign.
    /// </summary>
    private UILevelUpWidget? _levelSign;

    /// <summary>Celebrates a new level just now.</summary>
    public UILevelUpWidget? LevelSign => _levelSign.Live();

    private static int Level => RecordHost.Player.character.level;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        // A second initialization keeps the existing gauge instead of laying another over it.
        if (!_playerHpGauge && _assetPlayerHpGauge)
        {
            _playerHpGauge = _assetPlayerHpGauge.Copy(Transform);
            RefreshPlayerLevel();
        }
        _warningAlarmEffect.Init(Transform.Parent!);
        UpdateHUD();
    }

    public override void UpdateHUD()
    {
        // Without an own character nothing is bound, and the gauge keeps its last target.
        if (OwnPlayer.Current is not { } player) return;
        if (_playerHpGauge) _playerHpGauge.TargetCharacter = player;
        ShowHealth(Gauges.HealthShare(player.Battle));
    }

    public override void OnUpdate(float deltaTime) => _playerHpGauge.Live()?.OnUpdate(deltaTime);

    /// <summary>
    /// The first argument must be a boxed float, the share of health; a boxed int would throw at
    /// the cast.
    /// </summary>
    public void OnPlayerChangeHP(object[] args) => ShowHealth((float)args[0]);

    /// <summary>Shows the new level, and the character is whole again. Whoever lies there still has to get up.</summary>
    public void OnPlayerLevelUP(object[] args)
    {
        // A sign still on show is closed first, so that two quick level-ups do not leave two
        // signs.
        LevelSign?.CloseNow();
        _levelSign = Global.UIManager.OpenUI<UILevelUpWidget>(false);
        // The event brings the number of levels gained, and the records must already hold the new
        // level. At level 12 with 2 gained, the sign is given 10 and 12.
        LevelSign?.SetLevelupInfo(Level - (int)args[0], Level);
        RefreshPlayerLevel();
        // The cast cuts off a fraction: a maximum of 1050.7 gives 1050.
        if (OwnPlayer.Current is { Battle.IsDeathState: false } player) player.Battle.HealthPoint = (int)player.Stat.CalculateMaxHP;
        // Only levels in the table are reported; reaching 45, for example, sends nothing.
        if (s_reportedLevels.TryGetValue(Level, out var token)) Global.AdjustManager.SendTrackEvent(token);
    }

    /// <summary>
    /// The level comes from the player's records, not from an event.
    /// </summary>
    public void RefreshPlayerLevel() => _playerHpGauge.Live()?.OnChanageLevel(Level);

    /// <summary>Shows the VIP level as it is now.</summary>
    public void SetVIPInfo() => _playerHpGauge.Live()?.SetVIPInfo();

    /// <summary>Shows whether a VIP reward waits.</summary>
    public void SetVIPNoti() => _playerHpGauge.Live()?.SetVIPNoti();

    protected override void OnCreated()
    {
        Global.EventTriggerManager.AddListener(OnPlayerChangeHP, QXEventTriggerType.PlayerChangeHP);
        Global.EventTriggerManager.AddListener(OnPlayerLevelUP, QXEventTriggerType.PlayerLevelup);
    }

    protected override void OnDestroyed()
    {
        // The manager may already be gone when this is destroyed.
        Global.EventTriggerManager?.DetachListener(OnPlayerChangeHP, QXEventTriggerType.PlayerChangeHP);
        Global.EventTriggerManager?.DetachListener(OnPlayerLevelUP, QXEventTriggerType.PlayerLevelup);
    }

    private void ShowHealth(float ratio)
    {
        _warningAlarmEffect.Update(ratio);
        // The ratio serves only the warning; the gauge is told of a change but not given the
        // number.
        _playerHpGauge.Live()?.OnChangeHP(false);
    }
}
