/*
 * Loads the sprint effect on initialization, shows it once the own player sprints, and destroys it
 * when the character stands or is destroyed.
 */
namespace Game;

public partial class CharacterMovement
{
    private const string SprintResource = "FX_A_Sprint_PS";

    private SceneObject? _sprintEffectResource;
    private SceneObject? _sprintEffect;

    /// <summary>False keeps the effect of the next sprint away.</summary>
    public bool ShowSprintEffect { get; set; } = true;

    private void LoadSprintEffect() => _sprintEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(SprintResource);

    private void ShowSprint()
    {
        // Run comes here on each sprinting frame; a live _sprintEffect keeps a second from being
        // shown.
        if (ShowSprintEffect && !_sprintEffect && IsOwnPlayer) _sprintEffect = _owner!.ShowEffect(_sprintEffectResource);
    }

    private void HideSprintEffect()
    {
        if (_sprintEffect) EngineObject.Destroy(_sprintEffect);
        _sprintEffect = null;
    }
}
