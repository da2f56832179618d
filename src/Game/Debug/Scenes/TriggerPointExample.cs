/*
 * Looks up the object named Spotlight below it once, on creation, and turns it off, so that the
 * lamp is dark until a collider enters; without such an object the events do nothing.
 */
namespace Game;

/// <summary>Lights its lamp while somebody stands in its area.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class TriggerPointExample : Component, ITriggerListener
{
    private SceneObject? spotLight;

    public void OnTriggerEnter(Collider other) => spotLight.Live()?.SetActive(true);

    public void OnTriggerExit(Collider other) => spotLight.Live()?.SetActive(false);

    protected override void OnCreated()
    {
        spotLight = Transform.FindBelow("Spotlight")?.Owner;
        spotLight.Live()?.SetActive(false);
    }
}
