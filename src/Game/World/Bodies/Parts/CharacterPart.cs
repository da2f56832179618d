namespace Game;

/// <summary>A piece of clothing, hair or a weapon that moves with the bones of the body it is put on.</summary>
public sealed partial class CharacterPart : Component
{
    /// <summary>The bones' names were recorded with the piece; else they are those of its own bones.</summary>
    public bool hasBoneNameList;

    /// <summary>In the order of the mesh's bones.</summary>
    public List<string> boneNameList = [];

    public string rootBoneName = "";

    private bool _hasInitialized;
    private Animator? _baseAnimator;

    /// <summary>Ties the piece to a body, once and for all.</summary>
    public void Initialize(Animator? baseAnimator)
    {
        if (_hasInitialized || baseAnimator == null) return;
        _hasInitialized = true;
        _baseAnimator = baseAnimator;
        RemapSkinnedMeshRendererBones();
    }

    /// <summary>Keeps the names of the bones with the piece, so that it needs no bones of its own.</summary>
    public void BuildBoneNameList()
    {
        if (GetComponent<SkinnedMeshRenderer>() is not { } skin) return;
        boneNameList.Clear();
        for (var i = 0; i < BoneCount(skin); i++) boneNameList.Add(BoneName(skin, i));
        if (skin.RootBone.Live() is { } root) rootBoneName = root.Name;
        hasBoneNameList = true;
    }

    /// <summary>The first object of a name below the parent, depth first.</summary>
    public static Transform? FindChildRecursive(Transform parent, string name) => parent.FindBelow(name);

    protected override void OnStarted()
    {
        if (GetComponent<SkinnedMeshRenderer>() is { } skin) skin.ReceivesShadows = false;
    }

    private void RemapSkinnedMeshRendererBones()
    {
        if (_baseAnimator.Live()?.Transform is not { } body || GetComponent<SkinnedMeshRenderer>() is not { } skin) return;
        var bones = new Transform?[BoneCount(skin)];
        for (var i = 0; i < bones.Length; i++)
        {
            bones[i] = FindChildRecursive(body, hasBoneNameList ? boneNameList[i] : BoneName(skin, i));
            if (bones[i] || skin.Bones.Length == 0) continue;
            bones[i] = skin.Bones[i];
            LinkBoneRecursive(bones[i]);
        }
        skin.Bones = bones;
        TakeRootBone(skin, body);
    }

    private void TakeRootBone(SkinnedMeshRenderer skin, Transform body)
    {
        if (hasBoneNameList) skin.RootBone = FindChildRecursive(body, rootBoneName);
        else if (skin.RootBone.Live() is { } own) skin.RootBone = FindChildRecursive(body, own.Name);
        // A piece without bones of its own came with their names alone, the root first.
        else if (skin.Mesh.Live() is { BoneNames.Length: > 0 }) skin.RootBone = skin.Bones[0];
        else Log.Warning($"{Name} has no root bone.");
    }

    /// <summary>Hangs a bone that the body lacks, with what leads to it, on the nearest bone above it that the body has.</summary>
    private void LinkBoneRecursive(Transform? notFoundBone)
    {
        if (notFoundBone == null)
        {
            Log.Error("notFoundBone == null");
            return;
        }
        for (var bone = notFoundBone; bone.Parent is { } parent; bone = parent)
        {
            if (FindChildRecursive(_baseAnimator!.Transform, parent.Name) is not { } onBody) continue;
            bone.SetParent(onBody, keepWorld: false);
            return;
        }
    }

    private static int BoneCount(SkinnedMeshRenderer skin) => skin.Bones.Length > 0 ? skin.Bones.Length : skin.Mesh.Live()?.BoneNames.Length ?? 0;

    private static string BoneName(SkinnedMeshRenderer skin, int index) =>
        skin.Bones.Length > 0 ? skin.Bones[index].Live()?.Name ?? "" : skin.Mesh!.BoneNames[index];
}
