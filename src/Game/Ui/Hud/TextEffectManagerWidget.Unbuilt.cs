namespace Game;

/// <summary>The numbers that rise from characters.</summary>
public partial class TextEffectManagerWidget : UIHUD
{
    /// <summary>Fills the pool with texts.</summary>
    public void Preload() => Unbuilt.Tell();
}
