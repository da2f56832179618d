namespace Game;

public partial class CharacterMovement
{
    private const string SprintResource = "FX_A_Sprint_PS";

    private static readonly EffectInfo s_sprintPlace = new()
    {
        isTargetBased = true,
        effectAnchorType = eEffectAnchorType.ROOT,
        effectTargetAnchorType = eEffectAnchorType.ROOT,
        effectResourcePath = SprintResource,
    };

    private SceneObject? _sprintEffectResource;
    private SceneObject? _sprintEffect;

    /// <summary>False keeps the effect of the next sprint away.</summary>
    public bool ShowSprintEffect { get; set; } = true;

    private void LoadSprintEffect() => _sprintEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(SprintResource);

    private void ShowSprint()
    {
        if (!ShowSprintEffect || _sprintEffect || !_sprintEffectResource || !IsOwnPlayer) return;
        _sprintEffect = Level.Instance.EffectManager.Live()?.CreateEffectObject(_sprintEffectResource, s_sprintPlace, _owner!.Transform, null, true);
    }

    private void HideSprintEffect()
    {
        if (_sprintEffect) EngineObject.Destroy(_sprintEffect);
        _sprintEffect = null;
    }
}
