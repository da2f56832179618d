namespace LevelDesign;

/// <summary>Waits before the next operation.</summary>
[Wire(0x08486B57)]
public partial class LDOperateWait : LDOperateBase
{
    public float _waitTime;
}
