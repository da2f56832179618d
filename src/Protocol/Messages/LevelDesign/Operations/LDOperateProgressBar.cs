namespace LevelDesign;

/// <summary>Shows a progress bar.</summary>
[Wire(0xE62D2955)]
public partial class LDOperateProgressBar : LDOperateBase
{
    public float _duration;
}
