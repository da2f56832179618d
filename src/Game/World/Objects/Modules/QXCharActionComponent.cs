namespace Game;

/// <summary>An ability that acts.</summary>
public partial class QXCharActionComponent : QXCharUnitBase;
