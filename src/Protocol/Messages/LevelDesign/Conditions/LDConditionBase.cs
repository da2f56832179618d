namespace LevelDesign;

/// <summary>What makes something happen in a level; each event has a class of its own.</summary>
[Wire(0x9E1011DB)]
public partial class LDConditionBase
{
    public eLDCondtionType _type;
    public List<LDOperateBase> _operates;
}
