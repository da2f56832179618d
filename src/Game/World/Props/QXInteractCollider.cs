namespace Game;

/// <summary>Notices who comes near enough to use a thing.</summary>
public partial class QXInteractCollider : Component, ITriggerListener
{
    private QXInteractProp? _prop;

    /// <param name="radius">In the world, whatever the size of the thing.</param>
    public void Init(QXInteractProp parent, float radius)
    {
        _prop = parent;
        if (GetComponent<CapsuleCollider>() is not { } trigger) return;
        trigger.IsTrigger = true;
        trigger.Radius = radius / parent.Transform.LocalScale.X;
    }

    public void OnTriggerEnter(Collider other) => _prop.Live()?.OnInteractTriggerEnter(other);

    public void OnTriggerStay(Collider other) => _prop.Live()?.OnInteractTriggerStay(other);

    public void OnTriggerExit(Collider other) => _prop.Live()?.OnInteractTriggerExit(other);
}
