using Engine.UI;

namespace Game;

/// <summary>Marks an element of a roulette.</summary>
public sealed partial class RoolListElement : UIComponent;
