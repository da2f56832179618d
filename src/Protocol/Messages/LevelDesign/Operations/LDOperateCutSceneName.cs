namespace LevelDesign;

/// <summary>Plays the cut scene of a name.</summary>
[Wire(0x7D6C1076)]
public partial class LDOperateCutSceneName : LDOperateBase
{
    public string _cutScene;
}
