namespace Game;

/// <summary>When an animation's effect is in force: a span of its seconds and, if named, a range of one of the animator's numbers.</summary>
[Authored]
public partial class StateActivationInfo
{
    public float startTime;
    public float endTime = 1;
    public string conditionFloatParamName = "";
    public float conditionFloatParamMin;
    public float conditionFloatParamMax = 1;
}
