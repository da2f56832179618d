namespace LevelDesign;

/// <summary>Shows a message on the screen.</summary>
[Wire(0xF17F1B94)]
public partial class LDOperateHudText : LDOperateBase
{
    public int _textID;

    /// <summary>In seconds.</summary>
    public float _duration;
}
