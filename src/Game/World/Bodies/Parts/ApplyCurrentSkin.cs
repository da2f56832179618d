/*
 * On start, lists what lies below the nearest animator above by name, then points the mesh's root
 * bone and bones at the listed transforms of equal name.
 */
namespace Game;

/// <summary>Ties a mesh that sits inside a model to the skeleton of the animator above it.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class ApplyCurrentSkin : Component
{
    /// <summary>
    /// Runs parallel to _transformList: equal indexes belong together, so both are cleared and
    /// filled in step.
    /// </summary>
    private readonly List<string> _strList = [];
    private readonly List<Transform> _transformList = [];
    private SkinnedMeshRenderer? _skr;

    protected override void OnStarted()
    {
        _skr = GetComponent<SkinnedMeshRenderer>();
        if (_skr == null || GetComponentInParent<Animator>() is not { } animator) return;
        _strList.Clear();
        _transformList.Clear();
        Collect(animator.Transform);

        if (_skr.RootBone.Live() is { } root && Find(root.Name) is { } known) _skr.RootBone = known;
        // Bones whose nearest animator is this one stay. Others are swapped by name and become
        // null without a namesake, whereas the root bone then keeps its old value.
        _skr.Bones = Array.ConvertAll(_skr.Bones, bone => bone.Live() is { } own && own.GetComponentInParent<Animator>() != animator ? Find(own.Name) : bone);
    }

    private void Collect(Transform parent)
    {
        foreach (var child in parent.Children)
        {
            // Of equal names the first met, depth first, wins; the children of a skipped one are
            // still listed.
            if (!_strList.Contains(child.Name))
            {
                _strList.Add(child.Name);
                _transformList.Add(child);
            }
            Collect(child);
        }
    }

    private Transform? Find(string name) => _strList.IndexOf(name) is >= 0 and var index ? _transformList[index] : null;
}
