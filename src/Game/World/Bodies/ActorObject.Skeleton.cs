namespace Game;

// Which bones others refer to by name. A skeleton may be folded up to these; ours keep all their bones, so nothing has to be unfolded.
public sealed partial class ActorObject
{
    private static readonly string[] _etcExposedTransformNames = ["Spine", "Pelvis", "Head", "Neck"];

    public bool useOptimize { get; private set; } = true;

    /// <summary>The bones that stay, without doubles.</summary>
    public string[] _optimizeExposedTransform { get; private set; } = [];

    public void InitTransformOptimize()
    {
        if (_animator == null) return;
        var exposed = new List<string>();
        foreach (var bone in _animator.Owner.GetComponentsInChildren<Transform>(includeInactive: true))
        {
            if (bone == _animator.Transform || bone.GetComponent<SkinnedMeshRenderer>() is not null) continue;
            if (Array.Exists(_etcExposedTransformNames, part => bone.Name.Contains(part, StringComparison.Ordinal))) Expose(bone, exposed);
            else if (CarriesAnything(bone)) exposed.Add(bone.Name);
        }
        foreach (var aniEvent in _animationModule.Live() is { } module ? module.aniEventMap.Values : Enumerable.Empty<AniEvent>())
        {
            var path = aniEvent.parentTransformPath is { Length: > 0 } parent ? parent
                : !aniEvent.isAssetEventObject && aniEvent.eventObject ? aniEvent.eventObjectPath : "";
            if (path.Length > 0 && _animator.Transform.Find(path).Live() is { } place) Expose(place, exposed);
        }
        _optimizeExposedTransform = [.. exposed.Distinct()];
        BeginTransformOptimize();
    }

    public void BeginTransformOptimize() { }

    public void EndTransformOptimize() { }

    /// <summary>Bones that carry nothing are marked, so that they can be told from those that nobody needs.</summary>
    private static void Expose(Transform bone, List<string> exposed)
    {
        if (!CarriesAnything(bone)) bone.Owner.AddComponent<TransformAnchor>()._anchorType = eTransformAnchorType.None;
        exposed.Add(bone.Name);
    }

    private static bool CarriesAnything(Transform bone) => bone.Owner.Components.Count > 1;
}
