/*
 * Carries the amount as a percentage, not as points, and names no target.
 */
namespace LevelDesign;

/// <summary>Heals.</summary>
[Wire(0x7BA76A71)]
public partial class LDOperateHeal : LDOperateBase
{
    public float _healPercent;
}
