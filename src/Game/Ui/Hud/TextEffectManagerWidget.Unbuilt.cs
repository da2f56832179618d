namespace Game;

/// <summary>The numbers that rise from characters.</summary>
public partial class TextEffectManagerWidget : UIHUD
{
    public void AddHealText(Commander attacker, Commander defender, float heal) => Unbuilt.Tell();

    /// <summary>Fills the pool with texts.</summary>
    public void Preload() => Unbuilt.Tell();
}
