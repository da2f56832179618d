/*
 * Passes the contacts of its trigger on to the NonPlayer given to Init; before that they go
 * nowhere.
 */
namespace Game;

/// <summary>Notices who comes near enough to talk to somebody.</summary>
public partial class QXNonePlayerInteractCollider : Component, ITriggerListener
{
    private NonPlayer? _npc;

    public void Init(NonPlayer parent, float radius)
    {
        _npc = parent;
        if (GetComponent<CapsuleCollider>() is not { } trigger) return;
        trigger.IsTrigger = true;
        // Taken as given, not divided by the parent's scale as QXInteractCollider does.
        trigger.Radius = radius;
    }

    public void OnTriggerEnter(Collider other) => _npc.Live()?.OnInteractTriggerEnter(other);

    public void OnTriggerStay(Collider other) => _npc.Live()?.OnInteractTriggerStay(other);

    public void OnTriggerExit(Collider other) => _npc.Live()?.OnInteractTriggerExit(other);
}
