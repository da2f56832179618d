using System.Numerics;

namespace Game;

/// <summary>Short forms for what is done to objects, components and values everywhere.</summary>
public static partial class MyExtensions
{
    public static SceneObject Instantiate(this SceneObject template) => template.Copy();

    public static void SetLayerRecursively(this SceneObject self, int layer)
    {
        self.Layer = layer;
        self.Transform.setChildLayer(layer);
    }

    /// <summary>Sets the layer of all below, inactive objects included.</summary>
    public static void setChildLayer(this Transform t, int layer)
    {
        foreach (var child in t.Children) child.Owner.SetLayerRecursively(layer);
    }

    /// <summary>The component of a child that is named, or reached by a path of names with slashes.</summary>
    public static T? GetComponentInChildren<T>(this Transform self, string goName) where T : class =>
        self.Find(goName) is { } child ? child.GetComponent<T>() : null;

    public static SceneObject? FindObjectAndDeactive(this Transform self, string goName)
    {
        if (self.Find(goName) is not { } child) return null;
        child.Owner.SetActive(false);
        return child.Owner;
    }

    /// <summary>Attaches a child at its parent's place, turned and scaled alike, on its layer.</summary>
    public static void AddChild(this Transform self, Transform childToAdd)
    {
        childToAdd.SetParent(self);
        childToAdd.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        childToAdd.Owner.Layer = self.Owner.Layer;
    }

    public static void AddChild(this Transform self, SceneObject childToAdd) => self.AddChild(childToAdd.Transform);

    /// <summary>Leaves the transform without children, although those it had end with the frame.</summary>
    public static void DestroyChildren(this Transform self)
    {
        for (var i = self.ChildCount - 1; i >= 0; i--)
        {
            var child = self.GetChild(i);
            if (Host.GameRuns)
            {
                // Destroyed first: a child that slept under its parent must not wake without it.
                EngineObject.Destroy(child.Owner);
                child.SetParent(null);
            }
            else
            {
                EngineObject.DestroyNow(child.Owner);
            }
        }
    }

    /// <summary>The root bone of a character's skeleton, or the transform itself when it has none.</summary>
    public static Transform GetBipRoot(this Transform self) => self.Find("Bip01").Live() ?? self.Find("Bip001").Live() ?? self;

    public static RigidBody? GetRigidbody(this Component self) => self.GetComponent<RigidBody>();

    public static bool IsSameRoot(this Component self, Component other) => self.Transform.Root == other.Transform.Root;

    public static bool IsNextAnimatorStateTagHash(this Animator self, int layerIndex, int tagHash) =>
        self.NextState(layerIndex).TagHash == tagHash;

    public static bool IsNextAnimatorStateNameShortHash(this Animator self, int layerIndex, int nameHash) =>
        self.NextState(layerIndex).NameHash == nameHash;

    /// <summary>True when no way leads from here all the way to the target.</summary>
    public static bool IsNotCompletePath(this Transform self, Vector3 targetPos, NavigationPath path) =>
        !Navigation.FindPath(self.Position, targetPos, path) || path.Status != PathStatus.Complete;
}
