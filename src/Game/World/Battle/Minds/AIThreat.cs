/*
 * Keeps a running sum of hatred beside its shares for damage, healing and distance. Changes to a
 * single share go through Part, which hands out the field itself, and move the sum by the same
 * amount. Changes to all shares set the fields directly, so the sum need not equal the shares
 * added up.
 */
using Game;

namespace AI;

/// <summary>How much somebody is hated, in all and for what.</summary>
public sealed class AIThreat(Commander target)
{
    /// <summary>What everybody is hated at least.</summary>
    private const float Base = 1;

    private float _Value = Base, _ValueByDamage, _ValueByHeal, _ValueByDistance = Base;

    public Commander Target { get; } = target;

    public float Value => _Value;

    public float ValueByDamage => _ValueByDamage;

    public float ValueByHeal => _ValueByHeal;

    public float ValueByDistance => _ValueByDistance;

    public float GetValueByType(AIThreatType type) => Part(type);

    /// <summary>All three kinds grow, but the sum only once.</summary>
    public void AddThreat(float value, float threatRatio, float additionalThreat, AIThreatType type)
    {
        // With value 10, ratio 2 and 5 additional, threat is 25: a new entry of type All goes to
        // sum 26, damage 25, heal 25 and distance 26.
        var threat = value * threatRatio + additionalThreat;
        _Value += threat;
        if (type == AIThreatType.All) SetParts(_ValueByDamage + threat, _ValueByHeal + threat, _ValueByDistance + threat);
        else Part(type) += threat;
    }

    public void MultiplyThreat(float ratio, AIThreatType type)
    {
        if (type == AIThreatType.All) CopyValues(this, ratio);
        else Change(ref Part(type), Part(type) * ratio);
    }

    public void ResetThreat(AIThreatType type)
    {
        if (type == AIThreatType.All)
        {
            _Value = Base;
            SetParts(Base, Base, Base);
        }
        else Change(ref Part(type), Base);
    }

    public void CopyValues(AIThreat source, float ratio)
    {
        // MultiplyThreat passes this object as its own source, which works because each field is
        // read before it is overwritten.
        _Value = source._Value * ratio;
        SetParts(source._ValueByDamage * ratio, source._ValueByHeal * ratio, source._ValueByDistance * ratio);
    }

    private ref float Part(AIThreatType type)
    {
        switch (type)
        {
            case AIThreatType.Damage: return ref _ValueByDamage;
            case AIThreatType.Heal: return ref _ValueByHeal;
            case AIThreatType.Distance: return ref _ValueByDistance;
            default: return ref _Value;
        }
    }

    private void Change(ref float part, float value)
    {
        // The sum moves first, while part still holds the old value: damage 25 halved in a sum of
        // 26 leaves 13.5.
        _Value += value - part;
        part = value;
    }

    private void SetParts(float damage, float heal, float distance) => (_ValueByDamage, _ValueByHeal, _ValueByDistance) = (damage, heal, distance);
}
