namespace Game;

/// <summary>The health of one character.</summary>
public partial class HpGaugeWidget : Component
{
    /// <summary>Whose health it is.</summary>
    public Commander? TargetCharacter { get; set; }
}
