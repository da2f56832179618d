/*
 * Hides the page by deactivating its owner in Close, while the handlers for game events only call
 * Unbuilt.Tell, and OnDeath ignores its argument.
 */
namespace Game;

/// <summary>Covers the game while nobody looks at it.</summary>
public partial class UIPowerSaverPage : Component
{
    public void Close() => Owner.SetActive(false);

    public void OnLocationCheck() => Unbuilt.Tell();

    public void OnInvenCountChange() => Unbuilt.Tell();

    public void OnChangePotionCount() => Unbuilt.Tell();

    public void OnChangeHP() => Unbuilt.Tell();

    public void OnChangeExp() => Unbuilt.Tell();

    public void OnDeath(bool isDeath) => Unbuilt.Tell();
}
