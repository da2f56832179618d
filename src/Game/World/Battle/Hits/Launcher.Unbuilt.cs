namespace Game;

/// <summary>Fires the missiles of attacks.</summary>
public partial class Launcher : AttackCollider
{
    /// <summary>Puts the fire out that shows at its mouths.</summary>
    public void HideFireEffects() => Unbuilt.Tell();
}
