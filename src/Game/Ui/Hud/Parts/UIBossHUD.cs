/*
 * Keeps one health gauge, copied from its template at the first initialization, and points it at
 * the boss given to SetTarget. Initializing again reuses the copy but clears its target, so
 * SetTarget has to come afterwards.
 */
namespace Game;

/// <summary>The health of the boss that is being fought.</summary>
public partial class UIBossHUD : UIHUD
{
    [Authored] private HpGaugeWidget? _assetbossHpGauge;
    private HpGaugeWidget? _bossHpGauge;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (!_bossHpGauge && _assetbossHpGauge) _bossHpGauge = _assetbossHpGauge.Copy(Transform);
        if (_bossHpGauge) _bossHpGauge.TargetCharacter = null;
    }

    public void SetTarget(Commander boss)
    {
        if (_bossHpGauge == null) return;
        _bossHpGauge.Owner.SetActive(true);
        _bossHpGauge.TargetCharacter = boss;
    }

    /// <summary>There is no boss.</summary>
    public void Init() => _bossHpGauge.Show(false);
}
