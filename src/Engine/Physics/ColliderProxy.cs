/*
 * Lets the tree file a collider by its box: reading WorldBox makes the collider follow its
 * transform first, so the converted box fits the placement at the time of asking.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A collider's leaf in the tree that finds what is near.</summary>
internal sealed class ColliderProxy(Collider collider) : IDynamicTreeProxy
{
    public Collider Collider { get; } = collider;

    public int NodePtr { get; set; }

    public int SetIndex { get; set; } = -1;

    public JVector Velocity => JVector.Zero;

    public JBoundingBox WorldBoundingBox
    {
        get
        {
            var bounds = Collider.WorldBox;
            return new JBoundingBox(bounds.Min.ToJitter(), bounds.Max.ToJitter());
        }
    }
}
