/*
 * Pairs each buff with its own target type, so one operation can serve different targets.
 */
namespace LevelDesign;

/// <summary>Gives buffs.</summary>
[Wire(0xD965AB7F)]
public partial class LDOperateBuff : LDOperateBase
{
    public List<LDBuffInfo> _buffInfo;
}
