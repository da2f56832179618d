/*
 * Carries the amount as a single float and names no target.
 */
namespace LevelDesign;

/// <summary>Deals damage.</summary>
[Wire(0xC3C49CD0)]
public partial class LDOperateDamage : LDOperateBase
{
    public float _damage;
}
