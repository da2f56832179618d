namespace Game;

/// <summary>Lets the character gather things by itself.</summary>
public partial class AutoCollectWidget : Component;
