using System.Numerics;

namespace Engine;

public sealed partial class SkinnedMeshRenderer
{
    private Matrix4x4[] _boneMatrices = [Matrix4x4.Identity];
    private PosedVertex[] _baked = [];

    /// <summary>As long as the largest form needs that was seen; simpler ones leave its end alone.</summary>
    private PosedVertex[] _posed = [];
    private int _posedCount;
    private Animator? _animator;
    private Transform? _searchedUnder;

    /// <summary>1, 2 or 4: how many bones may pull a vertex. Fewer cost less, for bodies far away.</summary>
    public int BonesPerVertex { get; set; } = 4;

    /// <summary>Ties the mesh to the objects below this one that are called as its bones.</summary>
    public void TakeBones(Transform body)
    {
        if (_mesh.Live() is not { } mesh) return;
        Bones = Array.ConvertAll(mesh.BoneNames, body.FindBelow);
        if (RootBone == null) RootBone = Bones.FirstOrDefault();
    }

    /// <summary>Copies the mesh as it is bent now, in the object's own space, into another one, whose arrays are reused.</summary>
    public void Bake(Mesh into)
    {
        if (_mesh.Live() is not { } mesh) return;
        FindBones();
        if (_baked.Length != mesh.Vertices.Length) _baked = new PosedVertex[mesh.Vertices.Length];
        Matrix4x4.Invert(Transform.WorldMatrix, out var toLocal);
        foreach (ref var matrix in _boneMatrices.AsSpan()) matrix *= toLocal;
        Skinning.Bend(mesh, _boneMatrices, _blendWeights, 4, _baked);
        if (into.Vertices.Length != _baked.Length) into.Vertices = new Vector3[_baked.Length];
        if (into.Normals.Length != _baked.Length) into.Normals = new Vector3[_baked.Length];
        for (var i = 0; i < _baked.Length; i++) (into.Vertices[i], into.Normals[i]) = (_baked[i].Position, _baked[i].Normal);
        (into.Uvs, into.Colors, into.Triangles) = (mesh.Uvs, mesh.Colors, mesh.Triangles);
        into.Changed();
    }

    /// <summary>Reads the bones' places; on the main thread, since transforms are worked out when they are asked for.</summary>
    internal bool Prepare()
    {
        if (_mesh.Live() is not { } mesh) return false;
        if (!ReferenceEquals(_searchedUnder, Transform.Parent))
        {
            _searchedUnder = Transform.Parent;
            _animator = GetComponentInParent<Animator>();
            if (Bones.Length == 0) TakeBones(_animator.Live()?.Transform ?? Transform.Root);
        }
        _animator.Live()?.Seen();
        FindBones();
        _posedCount = (_form.Live() ?? mesh).Vertices.Length;
        if (_posed.Length < _posedCount) _posed = new PosedVertex[_posedCount];
        PoseVersion++;
        return true;
    }

    /// <summary>Bends the vertices; on any thread.</summary>
    internal void Bend() => Skinning.Bend(_form.Live() ?? _mesh!, _boneMatrices, _blendWeights, BonesPerVertex, _posed.AsSpan(0, _posedCount));

    private void FindBones()
    {
        var bindPoses = _mesh!.BindPoses;
        if (_boneMatrices.Length != Math.Max(1, bindPoses.Length)) _boneMatrices = new Matrix4x4[Math.Max(1, bindPoses.Length)];
        var place = Transform.WorldMatrix;
        _boneMatrices[0] = place;
        for (var i = 0; i < bindPoses.Length; i++)
            _boneMatrices[i] = i < Bones.Length && Bones[i].Live() is { } bone ? bindPoses[i] * bone.WorldMatrix : place;
    }
}
