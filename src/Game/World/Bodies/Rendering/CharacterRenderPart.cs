using System.Numerics;

namespace Game;

/// <summary>How a body is seen: passes effects on to the materials of all its parts, shows and hides them.</summary>
public partial class CharacterRenderPart : Component
{
    private readonly List<MaterialEffector> _materialEffectors = [];

    /// <summary>The box around all parts.</summary>
    public Bounds GetBoundBox()
    {
        Bounds? box = null;
        foreach (var effector in _materialEffectors)
            if (effector.Live()?.Renderer.Live() is { } renderer) box = box?.Including(renderer.Bounds) ?? renderer.Bounds;
        return box ?? default;
    }

    public int GetMaterialEffectorCount() => _materialEffectors.Count;

    /// <summary>Those on objects of a name.</summary>
    public List<MaterialEffector> FindMaterialEffectors(string name) =>
        _materialEffectors.FindAll(effector => effector.Live()?.Renderer.Live() is { } renderer && renderer.Name == name);

    public List<MaterialEffector> FindMaterialEffectorsWithShaderName(string shaderName) =>
        _materialEffectors.FindAll(effector => effector.Live()?.Renderer.Live() is { } renderer && Array.Exists(renderer.Materials, material => material.Shader == shaderName));

    public bool IsShader(string shaderName) =>
        _materialEffectors.Exists(effector => effector.Live()?.Renderer.Live()?.Material.Live()?.Shader == shaderName);

    /// <summary>Switches the parts' objects, with all that runs on them.</summary>
    public void SetVisible(bool isVisible)
    {
        foreach (var effector in _materialEffectors)
            effector.Show(isVisible);
    }

    /// <summary>Switches the drawing of the parts alone.</summary>
    public void SetEnabled(bool value) => ForEach(value, static (effector, value) => effector.Renderer!.Enabled = value);

    /// <summary>1 is opaque; 0 hides the body.</summary>
    public void SetTransparent(float alphaValue)
    {
        Fade(alphaValue);
        SetVisible(alphaValue > 0);
    }

    /// <summary>Shows no part that is hidden for other reasons.</summary>
    public void Fade(float alphaValue) => ForEvery(alphaValue, static (effector, alpha) => effector.SetTrasparent(alpha));

    public void ActivateDamageEffect() => ForEvery(0, static (effector, _) => effector.ActivateDamageEffect());

    public void SetSkinColor(Color skinColor, float skinBright) =>
        ForEvery((skinColor, skinBright), static (effector, skin) => effector.SetSkinColor(skin.skinColor, skin.skinBright));

    public void SetHairColor(Color hairColor) => ForEvery(hairColor, static (effector, color) => effector.SetHairColor(color));

    public void SetBlendShapeWeight(int[]? weight) => ForEvery(weight, static (effector, weight) => effector.SetBlendShapeWeight(weight));

    public void SetBloodEffectEffect(bool isbloodstate) => ForEvery(isbloodstate, static (effector, state) => effector.SetBloodEffect(state));

    public void SetLODBias(float bias) => ForEvery(bias, static (effector, bias) => effector.SetLODBias(bias));

    public void StartMotionBlur(float duration, float interval, float lifeTime, Color color) =>
        ForEach((duration, interval, lifeTime, color), static (effector, blur) => effector.StartMotionBlur(blur.duration, blur.interval, blur.lifeTime, blur.color));

    public void StartDeathEffect() => ForEach(0, static (effector, _) => effector.StartDeathEffect());

    public void EnableUserLight(Vector3 lightDirection, Color lightColor, float lightIntensity) =>
        ForEach((lightDirection, lightColor, lightIntensity),
            static (effector, light) => effector.EnableUserLight(light.lightDirection, light.lightColor, light.lightIntensity));

    public void DisableUserLight() => ForEach(0, static (effector, _) => effector.DisableUserLight());

    /// <summary>Gathers the effectors at and below an object anew.</summary>
    /// <param name="onlyThe">Takes only those whose first shader's name holds this text.</param>
    protected void AddMaterialEffector<T>(SceneObject? root, bool includeInactive, string? onlyThe) where T : MaterialEffector
    {
        if (root == null) return;
        ClearMaterialEffectors();
        foreach (var effector in root.GetComponentsInChildren<T>(includeInactive))
        {
            effector.ResetCharacterRoot();
            if (effector.Renderer.Live() is not { } renderer) continue;
            if (string.IsNullOrEmpty(onlyThe) || renderer.Material?.Shader.Contains(onlyThe, StringComparison.Ordinal) == true) _materialEffectors.Add(effector);
        }
    }

    protected void ClearMaterialEffectors() => _materialEffectors.Clear();

    /// <summary>True when there is none, or one is gone.</summary>
    protected bool IsNullMaterialEffector() => _materialEffectors.Count == 0 || _materialEffectors.Exists(effector => effector == null);

    /// <summary>Does something with each effector that has a renderer.</summary>
    private protected void ForEach<T>(T with, Action<MaterialEffector, T> action)
    {
        foreach (var effector in _materialEffectors)
            if (effector && effector.Renderer) action(effector, with);
    }

    private void ForEvery<T>(T with, Action<MaterialEffector, T> action)
    {
        foreach (var effector in _materialEffectors)
            if (effector) action(effector, with);
    }
}
