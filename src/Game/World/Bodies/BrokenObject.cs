/*
 * Records the piece's parent and local pose on creation, which must therefore happen while the
 * piece still hangs in its place.
 */
using System.Numerics;

namespace Game;

/// <summary>A piece that may break off a body. It remembers its place there.</summary>
public sealed partial class BrokenObject : Component
{
    public string objectName = "";
    public Transform? objectTransform;
    public Transform? objectParentsTransform;
    public Vector3 localPosition;
    public Quaternion localRotation = Quaternion.Identity;
    public MaterialEffector? effector;

    protected override void OnCreated()
    {
        objectName = Owner.Name;
        objectTransform = Transform;
        objectParentsTransform = Transform.Parent;
        // Rotation and position are relative to the parent kept above, so they give the old place
        // only under that parent.
        localRotation = Transform.LocalRotation;
        localPosition = Transform.LocalPosition;
        effector = GetComponent<MaterialEffector>();
    }
}
