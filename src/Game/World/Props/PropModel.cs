using System.Numerics;

namespace Game;

/// <summary>Puts what can be seen of a prop below it.</summary>
internal static class PropModel
{
    /// <summary>None when there is no such model.</summary>
    public static QXAVObject? Add(QXProp prop, string path)
    {
        if (Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path).Live() is not { } template) return null;
        var model = template.Copy(prop.Transform);
        model.Transform.LocalPosition = Vector3.Zero;
        model.SetLayerRecursively((int)eObjectLayer.Prop);
        return model.AddComponent<QXAVObject>();
    }
}
