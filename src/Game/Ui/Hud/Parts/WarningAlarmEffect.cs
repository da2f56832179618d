using Engine.Tweens;

namespace Game;

/// <summary>Warns the player whose character is close to falling: something pulses, faster and faster.</summary>
[Authored]
public partial class WarningAlarmEffect
{
    /// <summary>What pulses.</summary>
    public TweenAlpha? assetWarningAlarmEffect;

    /// <summary>The share of health below which the warning begins, and the one from which on it pulses fastest.</summary>
    public float effectMaxHpRatio = 0.3f;
    public float effectMinHpRatio = 0.2f;

    /// <summary>Seconds of one pulse at these shares.</summary>
    public float effectMaxCycle = 1;
    public float effectMinCycle = 0.7f;

    private TweenAlpha? _warning;

    /// <summary>Lies behind all that the parent holds.</summary>
    public void Init(Transform parent)
    {
        if (_warning || assetWarningAlarmEffect == null) return;
        _warning = assetWarningAlarmEffect.Copy(parent);
        _warning.Transform.SetAsFirstSibling();
        _warning.Owner.SetActive(false);
    }

    /// <param name="hpRatio">0 to 1.</param>
    public void Update(float hpRatio)
    {
        if (_warning == null) return;
        // Who has no health left falls in a moment, and nothing else would end the warning then.
        _warning.Owner.SetActive(hpRatio > 0 && hpRatio < effectMaxHpRatio && OwnPlayer.Current is { Battle.IsDeathState: false });
        _warning.Duration = CycleAt(hpRatio) / 2;
    }

    public float CycleAt(float hpRatio)
    {
        var range = effectMaxHpRatio - effectMinHpRatio;
        return float.Lerp(effectMinCycle, effectMaxCycle, range > 0 ? Math.Clamp((hpRatio - effectMinHpRatio) / range, 0, 1) : 1);
    }
}
