using TBL.Skill;

namespace Game;

/// <summary>What the tables say of the missile of an attack.</summary>
public sealed class RangeAttackInfo(RangeHit row)
{
    public RangeHit _tblRange { get; } = row;
}
