using System.Numerics;

namespace Game;

// Pieces that may break off the model.
public sealed partial class ActorObject
{
    private const float SecondsToLie = 10;
    private const float LeapSpeed = 50;

    public readonly List<BrokenObject> brokenObjects = [];

    /// <summary>Finds the pieces and takes them off, so that setting up the model does not concern them.</summary>
    public void CollectBroken()
    {
        brokenObjects.Clear();
        Owner.GetComponentsInChildren(brokenObjects);
        foreach (var piece in brokenObjects) piece.Transform.SetParent(null);
    }

    public void ReattachBroken()
    {
        foreach (var piece in brokenObjects)
        {
            if (!piece) continue;
            piece.Transform.SetParent(piece.objectParentsTransform);
            piece.Transform.LocalRotation = piece.localRotation;
            piece.Transform.LocalPosition = piece.localPosition;
        }
    }

    /// <summary>Ends the pieces that are no longer on the model.</summary>
    public void ClearBrokenParts()
    {
        foreach (var piece in brokenObjects)
            if (IsOff(piece)) EngineObject.Destroy(piece.Owner);
        brokenObjects.Clear();
    }

    public void DoBroken(BrokenObject broken)
    {
        var collider = broken.Owner.AddComponent<BoxCollider>();
        if (broken.GetComponent<MeshRenderer>().Live()?.Mesh.Live() is { } mesh) (collider.Center, collider.Size) = (mesh.Bounds.Center, mesh.Bounds.Size);
        broken.Owner.AddComponent<RigidBody>();
        broken.Transform.SetParent(null);
    }

    /// <summary>Lets a piece leap off and lie about for a while; none when there is no such piece.</summary>
    public Transform? DoBroken(string brokenName)
    {
        if (brokenObjects.Find(piece => piece && piece.objectName == brokenName) is not { } broken) return null;
        DoBroken(broken);
        broken.Owner.Layer = (int)eObjectLayer.DropItem;
        broken.Owner.AddComponent<FX_Destroy>()._offSetTime = SecondsToLie;
        broken.GetComponent<RigidBody>()!.AddVelocity(new Vector3(0, LeapSpeed, 0));
        return broken.Transform;
    }

    /// <summary>Flashes the pieces of a name.</summary>
    public void DamageBrokenParts(string brokenName)
    {
        foreach (var piece in brokenObjects)
            if (piece && piece.objectName == brokenName) piece.effector.Live()?.ActivateDamageEffect();
    }

    private bool IsOff(BrokenObject piece) => piece && !piece.Transform.IsChildOf(TF);
}
