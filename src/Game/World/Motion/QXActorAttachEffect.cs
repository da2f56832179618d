/*
 * Owns the effect copies made from the model's root bone, so that they can be moved to another
 * layer or destroyed together.
 */
namespace Game;

/// <summary>Hangs the effects of a guardian's model on the bones that move.</summary>
public sealed partial class QXActorAttachEffect : Component
{
    private List<SceneObject> _attackEffects = [];

    public void CopyEffetObjects()
    {
        // Must come first: the list is replaced below, and the old copies could then no longer be
        // reached to destroy them.
        ClearEffectObjects();
        var rootBone = GetComponentInChildren<CharacterPartRootBone>();
        var animator = GetComponentInChildren<Animator>();
        if (rootBone) _attackEffects = rootBone.CopyObjects(animator);
    }

    public void ClearEffectObjects()
    {
        foreach (var effect in _attackEffects) EngineObject.Destroy(effect);
        _attackEffects.Clear();
    }

    public void SetLayer(int layer)
    {
        foreach (var effect in _attackEffects)
            if (effect) effect.SetLayerRecursively(layer);
    }

    public void SetLayer(eObjectLayer layer) => SetLayer((int)layer);
}
