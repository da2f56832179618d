using System.Collections;

namespace Game;

/// <summary>Joins many small things of a scene into few large ones, which are drawn faster where all are seen at once.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class RuntimeMeshBatcherController : Component
{
    public bool processObjectsByLayer;
    public bool processObjectsByTag;
    public int rmbLayer;
    public string rmbTag = "";
    public bool destroyOriginalObjects;

    /// <summary>Lets <see cref="UncombineMeshes"/> take it back.</summary>
    public bool keepOriginalObjectReferences;

    /// <summary>Joins only what stands in the same cell.</summary>
    public bool combineByGrid;
    public MeshBatcherGridType gridType;
    public float gridSize = 32;
    public bool autoRun;

    private readonly Dictionary<SceneObject, List<MeshRenderer>> _originals = [];

    public static RuntimeMeshBatcherController? instance { get; private set; }

    /// <summary>Joins what the settings choose, and answers the object that holds the result.</summary>
    public SceneObject CombineMeshes() => Combine([.. Owner.Scene.RootObjects.SelectMany(static root => root.Owner.GetComponentsInChildren<MeshRenderer>()).Where(IsChosen)]);

    public SceneObject CombineMeshes(SceneObject[] objectsToBatch) =>
        Combine([.. objectsToBatch.SelectMany(static one => one.GetComponentsInChildren<MeshRenderer>())]);

    /// <summary>Shows the single things again.</summary>
    public void UncombineMeshes(SceneObject rmbParent)
    {
        if (_originals.Remove(rmbParent, out var originals))
            foreach (var original in originals)
                if (original) original.Enabled = true;
        Destroy(rmbParent);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnStarted()
    {
        if (!autoRun) return;
        CombineMeshes();
        if (destroyOriginalObjects) StartRoutine(CleanUp());
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }

    private static IEnumerator CleanUp()
    {
        yield return Wait.EndOfFrame;
        GC.Collect();
    }

    private bool IsChosen(MeshRenderer renderer) =>
        (processObjectsByLayer || processObjectsByTag) && renderer.Enabled
        && (!processObjectsByLayer || renderer.Owner.Layer == rmbLayer) && (!processObjectsByTag || renderer.Owner.Tag == rmbTag);

    private SceneObject Combine(List<MeshRenderer> originals)
    {
        var whole = new SceneObject("CombinedMeshes", Transform);
        whole.Transform.SetPositionAndRotation(default, System.Numerics.Quaternion.Identity);
        foreach (var group in originals.Where(static one => one.Mesh && one.SharedMaterials.Length > 0).GroupBy(one => (one.SharedMaterial, one.Owner.Layer, CellOf(one))))
            JoinedMesh.Make(whole.Transform, group.Key.SharedMaterial, group.Key.Layer, [.. group]);
        if (keepOriginalObjectReferences) _originals[whole] = originals;
        foreach (var original in originals)
        {
            if (destroyOriginalObjects && !keepOriginalObjectReferences) Destroy(original.Owner);
            else original.Enabled = false;
        }
        return whole;
    }

    private (int X, int Y, int Z) CellOf(MeshRenderer renderer)
    {
        if (!combineByGrid || gridSize <= 0) return default;
        var place = renderer.Transform.Position / gridSize;
        return ((int)MathF.Floor(place.X), gridType == MeshBatcherGridType.Grid3D ? (int)MathF.Floor(place.Y) : 0, (int)MathF.Floor(place.Z));
    }
}
