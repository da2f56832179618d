namespace LevelDesign;

/// <summary>Shows several messages on the screen.</summary>
[Wire(0xD3F728BF)]
public partial class LDOperateHudTextList : LDOperateBase
{
    public bool _available_skip;
    public List<LDOperateHudText> _text_data_list;
}
