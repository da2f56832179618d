namespace Game;

/// <summary>A span of a motion with a risk of its own.</summary>
[Authored]
public partial class GroggyRiskStateActivationInfo : StateActivationInfo
{
    public float groggyDamageIncreaseRatio = 0.5f;
}
