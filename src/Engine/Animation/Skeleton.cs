using System.Numerics;

namespace Engine;

/// <summary>The transforms below one object that clips move; each is looked up when the first clip that names it plays.</summary>
internal sealed class Skeleton(Transform root)
{
    private readonly Dictionary<string, int> _byName = [];
    private readonly Dictionary<AnimationClip, ClipMap> _maps = [];
    private readonly Dictionary<AnimationLayer, float[]> _shares = [];
    private readonly List<PosedBone> _bones = [];

    public int Count => _bones.Count;

    public ClipMap MapOf(AnimationClip clip)
    {
        if (!_maps.TryGetValue(clip, out var map))
            _maps.Add(clip, map = new ClipMap(PlacesOf(clip.Turned), PlacesOf(clip.Moved), PlacesOf(clip.Scaled)));
        return map;
    }

    /// <summary>For each bone 1 where a layer poses it, 0 where the layer leaves it alone.</summary>
    public float[] SharesOf(AnimationLayer layer)
    {
        if (!_shares.TryGetValue(layer, out var shares) || shares.Length != _bones.Count)
            _shares[layer] = shares = [.. _bones.Select(bone => layer.Bones.Length == 0 || LiesBelow(bone.Transform, layer.Bones) ? 1f : 0f)];
        return shares;
    }

    /// <summary>Looks for what was missing, since parts may have been put on.</summary>
    public void Refresh()
    {
        _maps.Clear();
        foreach (var (name, place) in _byName)
            if (place < 0) _byName.Remove(name);
    }

    /// <summary>Places the bones. Offsets are in the clips' measure, of which <paramref name="size"/> says how large it is here.</summary>
    public void Write(Pose pose, float size)
    {
        for (var i = 0; i < _bones.Count; i++)
        {
            var bone = _bones[i];
            if (bone.Transform.Gone || !ReferenceEquals(bone.Transform.Parent, bone.Parent)) continue;
            var offset = pose.Positions[i];
            bone.Transform.SetLocal(
                offset == Vector3.Zero ? bone.LocalPosition : bone.LocalPosition + Vector3.Transform(offset * size, bone.IntoParent),
                bone.IntoParent * pose.Rotations[i] * bone.Rotation,
                bone.LocalScale * pose.Scales[i]);
        }
    }

    private bool LiesBelow(Transform bone, string[] names)
    {
        for (var at = bone; at != null && !ReferenceEquals(at, root); at = at.Parent)
            if (names.Contains(at.Name)) return true;
        return false;
    }

    private int[] PlacesOf(string[] names) => Array.ConvertAll(names, PlaceOf);

    private int PlaceOf(string name)
    {
        if (_byName.TryGetValue(name, out var place)) return place;
        var found = name.Contains('/') ? root.Find(name) : root.FindBelow(name);
        _byName.Add(name, place = found == null ? -1 : Add(found));
        return place;
    }

    private int Add(Transform transform)
    {
        var parent = RestingRotation(transform.Parent!);
        _bones.Add(new PosedBone(
            transform, transform.Parent, transform.LocalPosition, transform.LocalScale,
            Quaternion.Inverse(parent), parent * transform.LocalRotation));
        return _bones.Count - 1;
    }

    /// <summary>Along the axes of the animator's object, whatever pose the bones have by now.</summary>
    private Quaternion RestingRotation(Transform transform)
    {
        if (ReferenceEquals(transform, root)) return Quaternion.Identity;
        foreach (var bone in _bones)
            if (ReferenceEquals(bone.Transform, transform)) return bone.Rotation;
        return RestingRotation(transform.Parent!) * transform.LocalRotation;
    }
}
