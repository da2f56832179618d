namespace Game;

/// <summary>A part of the page over a world.</summary>
public partial class UIHUD : Component;
