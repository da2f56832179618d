using Engine.UI;

namespace Game;

/// <summary>Marks an element of a roulette.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class RoolListElement : UIComponent;
