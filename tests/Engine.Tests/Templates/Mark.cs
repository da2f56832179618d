/*
 * Schedules its owner's destruction when started, so a Lifetime set later changes nothing.
 */
namespace Engine.Tests.Templates;

/// <summary>Vanishes after a while.</summary>
public partial class Mark : Component
{
    public float Lifetime = 1;

    public void Vanish() => EngineObject.Destroy(Owner);

    protected override void OnStarted() => CallLater(nameof(Vanish), Lifetime);
}
