namespace Game;

/// <summary>Puts further objects, mostly effects, on bones of the body that wears the part.</summary>
public sealed partial class CharacterPartRootBone : Component
{
    public ObjectLink[] objectLinks = [];

    /// <summary>Copies the objects onto the bones, as far as the body has them. The caller owns the copies.</summary>
    public List<SceneObject> CopyObjects(Animator? ani)
    {
        var copies = new List<SceneObject>();
        if (ani == null) return copies;
        foreach (var link in objectLinks)
        {
            if (CharacterPart.FindChildRecursive(ani.Transform, link.ObjectParents) is not { } bone) continue;
            var template = link.Object.Live() ?? Global.ResourceManager.LoadAsset<SceneObject>(link.ObjectPath, isResourceLoad: false);
            if (template == null) continue;
            var copy = template.Copy(bone);
            if (copy.GetComponent<RecycleObject>() is { } effect) Fit(effect, bone);
            copies.Add(copy);
        }
        return copies;
    }

    private static void Fit(RecycleObject effect, Transform bone)
    {
        effect.TF.LocalScale = bone.LocalScale;
        if (effect.GetComponent<FxRoot>() is { } root) root.SetFxCaster(bone.Owner);
    }
}
