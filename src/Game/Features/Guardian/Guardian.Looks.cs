using System.Numerics;

namespace Game;

// What of a guardian is drawn, and what it has earned: a crown at its highest level, sparks when it knows everything.
public sealed partial class Guardian
{
    private const string Crown = "Guardian_Common_Crown01", CrownPlace = "Guardian_FullLevelup", Rim = "FX_Guardian_Rim_Loop01";

    private readonly List<SkinnedMeshRenderer> _parts = [];
    private readonly float[] _layerCullDistance = new float[32];
    private RecycleObject? _crown, _rim;

    public IReadOnlyList<SkinnedMeshRenderer> Parts => _parts;

    public byte FirstPassiveLevel { get; set; }

    public byte SecondPassiveLevel { get; set; }

    /// <summary>It is drawn only while the camera can see it. Who hides it by hand switches this off.</summary>
    public bool EnableRenderCuller { get; set; }

    /// <summary>Shows another guardian of the same looks, which may have further to go.</summary>
    public void UpdateInfo(int id, int _level, byte[]? _enchantLevels)
    {
        GuardianID = id;
        UpdateInfo(_level, _enchantLevels);
    }

    /// <summary>Shows a new level and new enchantments.</summary>
    public void UpdateInfo(int _level, byte[]? _enchantLevels)
    {
        if (_enchantLevels is not null) (FirstPassiveLevel, SecondPassiveLevel) = (_enchantLevels.ElementAtOrDefault(0), _enchantLevels.ElementAtOrDefault(1));
        if (Utility.FindChildByName(Transform, CrownPlace) is not { } head) return;
        var highest = TBL.Guardian.Guardian.Map_.GetValueOrDefault(GuardianID)?.MaxLevel ?? int.MaxValue;
        Decorate(ref _crown, _level >= highest, Crown, head);
        if (_enchantLevels is null) return;
        Decorate(ref _rim, GuardianUtil.KnowsEverything(GuardianID, _enchantLevels), Rim, Transform);
    }

    public void SetVisible(bool visible)
    {
        foreach (var part in _parts) part.Owner.SetActive(visible);
        if (_crown) _crown.GO.SetActive(visible);
        if (_rim) _rim.GO.SetActive(visible);
    }

    /// <summary>The box around all that is drawn of it.</summary>
    public Bounds Box
    {
        get
        {
            Bounds? box = null;
            foreach (var part in _parts) box = box?.Including(part.Bounds) ?? part.Bounds;
            return box ?? default;
        }
    }

    /// <summary>1 is opaque.</summary>
    public void Fade(float alpha)
    {
        foreach (var part in _parts) part.GetComponent<MaterialEffector>().Live()?.SetTrasparent(alpha);
    }

    /// <summary>Keeps moving while nobody sees it, or saves the effort.</summary>
    public void SetAnimatorOptimize(bool useOffscreen)
    {
        if (GetComponentInChildren<Animator>() is not { } animator) return;
        GetComponentInChildren<QXActorAnimEvent>()?.PathToObject();
        animator.SkipsUnseenBones = false;
        // It may have left with a goodbye the last time.
        animator.Rewind();
        animator.Evaluate(0);
        animator.SkipsUnseenBones = !useOffscreen;
    }

    /// <summary>On a stage it stands in the light of screens. The same model may walk in the world afterwards.</summary>
    private void Shine(bool isOn)
    {
        foreach (var part in _parts)
        {
            foreach (var material in part.Materials)
            {
                if (isOn) ScreenLight.Shine(material);
                else ScreenLight.GoOut(material);
            }
        }
    }

    private void FindParts()
    {
        Owner.GetComponentsInChildren(_parts, includeInactive: true);
        if (Camera.Main is { } camera) camera.LayerDistances.CopyTo(_layerCullDistance, 0);
        else Array.Clear(_layerCullDistance);
    }

    private void FollowCamera()
    {
        if (Camera.Main is not { } camera) return;
        var distance = Vector3.Distance(camera.Transform.Position, Transform.Position);
        // A layer without a distance is seen as far as the camera sees.
        var farthest = _layerCullDistance[(int)_layer] is > 0 and var set ? set : camera.Far;
        var place = camera.WorldToScreen(Transform.Position);
        // Beside a friend who is gone for a while nobody floats.
        var isVisible = _commander.Live()?.IsEnableCommander() != false
            && distance < farthest && place.Z >= 0 && place.X >= 0 && place.X <= camera.PixelWidth && place.Y >= 0 && place.Y <= camera.PixelHeight;
        SetVisible(isVisible);
        if (!isVisible) return;
        foreach (var part in _parts) part.BonesPerVertex = distance > farthest / 2 ? 1 : 2;
    }

    private void Decorate(ref RecycleObject? worn, bool isEarned, string asset, Transform place)
    {
        if (worn && !isEarned) TakeOff(ref worn);
        else if (worn == null && isEarned)
        {
            worn = Global.RecycleManager.GetInstance(Global.AssetBundleManager.LoadAssetByKey<SceneObject>(asset), place, activate: false);
            if (worn == null) return;
            worn.TF.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
            worn.GetComponent<FxRoot>().Live()?.SetFxCaster(Owner);
            worn.GO.SetLayerRecursively((int)_layer);
            worn.GO.SetActive(true);
        }
    }

    private void TakeOffDecorations()
    {
        TakeOff(ref _crown);
        TakeOff(ref _rim);
    }

    private static void TakeOff(ref RecycleObject? worn)
    {
        if (worn) worn.Destroy(isImmediately: true);
        worn = null;
    }
}
