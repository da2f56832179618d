namespace Game;

/// <summary>An ability that acts.</summary>
[Waiting("For bodies; none needs it yet.")]
public partial class QXCharActionComponent : QXCharUnitBase;
