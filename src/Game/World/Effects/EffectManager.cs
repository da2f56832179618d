using System.Numerics;

namespace Game;

/// <summary>Places effects on characters, and points them at others.</summary>
public sealed partial class EffectManager : Component
{
    private const string TargetName = "EffectTargetAnchor";
    private const float LowestAbove = 10;
    private const float HighestAbove = 50;

    private readonly List<FxBillboard> _billboards = [];
    private readonly List<LightningInterface> _lightnings = [];

    private static QXCameraMan? CameraMan => Global.IsInGame ? Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.CameraMan.Live() : null;

    /// <summary>Takes an effect from its pool and places it; none when it cannot be placed.</summary>
    public SceneObject? CreateEffectObject(
        SceneObject? effectResource, EffectInfo? effectInfo, Transform? effectAnchor, Transform? effectTargetAnchor, bool activate)
    {
        if (effectResource == null || effectInfo is null || effectAnchor == null) return null;
        var position = effectAnchor.Position;
        var rotation = effectAnchor.WorldRotation;
        var anchor = effectAnchor;
        if (effectInfo.effectAnchorType == eEffectAnchorType.VERTICAL_UPWARD_FROM_COUNTER_ANCHOR && effectTargetAnchor)
        {
            position = HighAbove(effectTargetAnchor.Position);
            anchor = null;
        }

        var parent = effectInfo.isPersistentParentAnchor ? anchor : null;
        if (Global.RecycleManager.GetInstance(effectResource, position, rotation, parent, activate).Live() is not { } instance) return null;
        if (parent) instance.TF.SetLocal(Vector3.Zero, Quaternion.Identity, instance.TF.LocalScale);
        if (anchor && instance.GetComponent<FxRoot>() is { useEffectLocalScale: true }) instance.TF.LocalScale = new Vector3(anchor.LocalScale.X);

        if (!effectInfo.isPersistentParentTargetAnchor && effectTargetAnchor)
            effectTargetAnchor = RememberTarget(instance, effectInfo, effectTargetAnchor, position);
        PointAt(instance.Owner, effectTargetAnchor);
        return instance.Owner;
    }

    /// <summary>Keeps the place where the target is now. It moves with the effect alone.</summary>
    private static Transform RememberTarget(RecycleObject instance, EffectInfo info, Transform target, Vector3 effectPosition)
    {
        var kept = instance.EffectTargetAnchor.Live() ?? (instance.EffectTargetAnchor = new SceneObject(TargetName, instance.TF).Transform);
        var isHigh = info.effectTargetAnchorType == eEffectAnchorType.VERTICAL_UPWARD_FROM_COUNTER_ANCHOR;
        kept.SetPositionAndRotation(isHigh ? HighAbove(effectPosition) : target.Position, target.WorldRotation);
        return kept;
    }

    private void PointAt(SceneObject effect, Transform? target)
    {
        effect.GetComponentsInChildren(_billboards);
        foreach (var billboard in _billboards)
            if (!billboard.isStaticChainBillboardTarget) billboard.chainBillboardTarget = target;
        _billboards.Clear();

        effect.GetComponentsInChildren(_lightnings);
        foreach (var lightning in _lightnings)
        {
            if (Camera.Main is { } camera) lightning.SetCamera(camera);
            if (!lightning.IsStaticPath()) lightning.SetEndPathPoint(target);
        }
        _lightnings.Clear();
    }

    /// <summary>Just above what the camera sees, yet neither too close to the ground nor out of reach.</summary>
    private static Vector3 HighAbove(Vector3 ground)
    {
        var height = ground.Y + (LowestAbove + HighestAbove) / 2;
        if (CameraMan is { Camera: { } camera } man)
        {
            var angle = camera.FieldOfView * Screen.Height / Math.Max(Screen.Width, 1);
            var normal = Vector3.Transform(man.TF.Up, Rotation.AroundAxis(-man.TF.Right, angle)).Unit();
            if (MathF.Abs(normal.Y) > 0.1f)
            {
                height = (Vector3.Dot(normal, man.TF.Position) - normal.X * ground.X - normal.Z * ground.Z) / normal.Y;
                height = Math.Clamp(height, ground.Y + LowestAbove, ground.Y + HighestAbove);
            }
        }
        return ground with { Y = height };
    }
}
