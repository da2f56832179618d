/*
 * Keeps the wanted look of one body part in fields and writes it to the part's materials. Most
 * setters store their value and call UpdateMaterialInfo, which writes the whole stored state to
 * each material again, so the order of the setters does not matter. UseBumpmap and
 * SetBlendShapeWeight act on the renderer directly instead. OnFrame lets the hit flash die away,
 * and OnDestroyed destroys the material copies. Everything reaches the renderer through the
 * Renderer property, which finds it on first use.
 */
using System.Numerics;

namespace Game;

/// <summary>Changes how one part of a character is painted. It works on the part's own copies of its materials and ends with them.</summary>
public partial class MaterialEffector : Component
{
    private static readonly PropertyId DamageIntensityID = "_DamageIntensity";
    private static readonly PropertyId BloodColorID = "_BloodColor";
    private static readonly PropertyId LODBiasID = "_LODBias";
    private static readonly PropertyId s_skinColor = "_SkinColor", s_skinBright = "_SkinBright", s_hairColor = "_HairColor";
    private static readonly PropertyId s_tint = "_TintColor", s_blendSource = "_BlendSrc", s_blendTarget = "_BlendDst";
    private static readonly PropertyId s_lightColor = "_UserLightColor", s_lightIntensity = "_UserLightIntensity", s_lightDirection = "_UserLightDirection";

    /// <summary>How brightly a hit flashes.</summary>
    public float DamageEffectStartIntensity = 1.5f;

    /// <summary>Seconds in which the flash loses 1 of its intensity.</summary>
    public float DamageEffectSustainTime = 0.2f;

    private float _damageEffectIntensity;
    private Renderer? _renderer;
    /// <summary>
    /// Taken together with _renderer and matched to Materials by index; UseBumpmap reads from it
    /// what a material was like at first.
    /// </summary>
    private Material[] _sharedMaterials = [];
    private SetShrinkofCharacter? _shrinkofCharacter;
    private bool _isBloodState;
    private Color _BloodColor = new(1, 0, 0);
    private bool _useSkinColor;
    private Color _SkinColor = Color.White;
    private float _SkinBright = 1;
    private bool _useHairColor;
    private Color _HairColor = Color.White;
    private bool _useUserLight;
    private Vector3 _userLightDirection;
    private Color _userLightColor = Color.White;
    private float _userLightIntensity = 1;
    private bool _useBumpMap = true;
    private float _alphaValue = 1;
    private float _LODBias;

    /// <summary>The first renderer on the object or below it.</summary>
    public Renderer? Renderer
    {
        // The search is repeated only when the known renderer is no longer live. The shared
        // materials are then read again too, so that they belong to the same renderer. If none is
        // found, the array is empty and callers get null.
        get
        {
            if (_renderer.Live() is { } known) return known;
            _renderer = GetComponentInChildren<Renderer>(includeInactive: true);
            _sharedMaterials = _renderer.Live()?.SharedMaterials ?? [];
            return _renderer;
        }
    }

    /// <summary>The part's own copies.</summary>
    private Material[] Materials => Renderer.Live()?.Materials ?? [];

    /// <summary>Flashes as after a hit.</summary>
    public void ActivateDamageEffect()
    {
        // A further hit during a flash starts it over at full strength; intensities do not add up.
        _damageEffectIntensity = DamageEffectStartIntensity;
        UpdateMaterialInfo();
    }

    public void SetSkinColor(Color skinColor, float skinBright)
    {
        (_useSkinColor, _SkinColor, _SkinBright) = (true, skinColor, skinBright);
        UpdateMaterialInfo();
    }

    public void SetHairColor(Color hairColor)
    {
        (_useHairColor, _HairColor) = (true, hairColor);
        UpdateMaterialInfo();
    }

    /// <summary>1 is opaque.</summary>
    public void SetTrasparent(float alphaValue)
    {
        _alphaValue = alphaValue;
        UpdateMaterialInfo();
    }

    /// <summary>Lights the part from one side alone, whatever shines around it.</summary>
    public void EnableUserLight(Vector3 lightDirection, Color lightColor, float lightIntensity)
    {
        (_useUserLight, _userLightDirection, _userLightColor, _userLightIntensity) = (true, lightDirection, lightColor, lightIntensity);
        UpdateMaterialInfo();
    }

    public void DisableUserLight()
    {
        _useUserLight = false;
        UpdateMaterialInfo();
    }

    public void SetLODBias(float val)
    {
        _LODBias = val;
        UpdateMaterialInfo();
    }

    public void SetBloodEffect(bool isbloodstate)
    {
        _isBloodState = isbloodstate;
        UpdateMaterialInfo();
    }

    /// <summary>Switches fine relief, except where a material never had any.</summary>
    public void UseBumpmap(bool use)
    {
        // Without a renderer the wish is not stored, so the same call can succeed later. Asking
        // for Renderer here also fills _sharedMaterials before the loop reads it. The keyword is
        // looked up there because the copies carry whatever an earlier call has set.
        if (use == _useBumpMap || !Renderer) return;
        for (var i = 0; i < Materials.Length; i++)
            if (Materials[i] && !_sharedMaterials[i].HasKeyword("BUMPMAP_OFF")) Materials[i].SetKeyword("BUMPMAP_OFF", !use);
        _useBumpMap = use;
    }

    /// <summary>Shapes the face by its sliders, 0 to 100 and 50 in the middle. Each moves one shape to its left and another to its right.</summary>
    public void SetBlendShapeWeight(int[]? weight)
    {
        if (weight is null || Renderer is not SkinnedMeshRenderer skin || !skin.Mesh) return;
        for (var i = 0; i < weight.Length && i * 2 < skin.BlendShapeWeights.Length; i++)
        {
            // Only one shape of a pair is above 0 at a time. A slider at 20 gives 60 to the left
            // and 0 to the right, 50 gives 0 to both, and 80 gives 0 and 60.
            skin.SetBlendShapeWeight(i * 2, Math.Max(0, 100 - 2 * weight[i]));
            skin.SetBlendShapeWeight(i * 2 + 1, Math.Max(0, 2 * weight[i] - 100));
        }
    }

    /// <summary>Nothing is kept of the character that the part was on.</summary>
    public void ResetCharacterRoot() { }

    /// <summary>Characters are always shown as themselves.</summary>
    public void UpdateKnownState(bool isForceUpdate) { }

    protected override void OnStarted()
    {
        UpdateMaterialInfo();
        _shrinkofCharacter = GetComponentInParent<SetShrinkofCharacter>();
        // Only a part with a SetShrinkofCharacter on itself or above it gets its resting shrink
        // here.
        if (_shrinkofCharacter) Shrink(RestingShrink);
    }

    protected override void OnFrame()
    {
        // Materials are not rewritten each frame once the flash is over. The frame that reaches 0
        // still gets past this test, so that 0 is written as well.
        if (_damageEffectIntensity <= 0) return;
        // With the default values a flash lasts 0.3 seconds: a frame of 0.02 seconds takes off
        // 0.02 / 0.2 = 0.1 of the 1.5.
        _damageEffectIntensity = MathF.Max(0, _damageEffectIntensity - Clock.Delta / DamageEffectSustainTime);
        UpdateMaterialInfo();
    }

    protected override void OnDisabled()
    {
        // Cameras draw the afterimages, not this object, so they would stay in view after it is
        // disabled.
        ClearMotionBlur();
        StopDeathEffect();
        StopFadeIn();
    }

    protected override void OnDestroyed()
    {
        // The renderer counts as gone already, yet it has its copies still.
        if (ReferenceEquals(_renderer, null)) return;
        // The field is read rather than the property, which would take the renderer for gone and
        // search for another. If the field was never filled, no copies were made through it.
        foreach (var material in _renderer.Materials) EngineObject.Destroy(material);
    }

    private void UpdateMaterialInfo()
    {
        // Outside a running game the materials stay untouched; the fields keep the values for a
        // later call.
        if (!Host.GameRuns) return;
        foreach (var material in Materials)
        {
            if (!material) continue;
            material.Set(DamageIntensityID, _damageEffectIntensity);
            material.Set(BloodColorID, _isBloodState ? _BloodColor : Color.Black);
            material.Set(LODBiasID, _LODBias);
            if (_useSkinColor)
            {
                material.Set(s_skinColor, _SkinColor);
                material.Set(s_skinBright, _SkinBright);
            }
            if (_useHairColor) material.Set(s_hairColor, _HairColor);
            // Only a material with all three properties can turn transparent; on others the alpha
            // value has no effect.
            if (material.Has(s_tint) && material.Has(s_blendSource) && material.Has(s_blendTarget)) Blend(material);
            Light(material);
        }
    }

    private void Blend(Material material)
    {
        // Values above 1 count as opaque and are written as 1. Tint, queue and both blend factors
        // change together, so going back to 1 undoes all that a lower alpha had set.
        var isOpaque = _alphaValue >= 1;
        material.Set(s_tint, material.GetColor(s_tint).WithAlpha(isOpaque ? 1 : _alphaValue));
        material.Queue = isOpaque ? Material.OpaqueQueue : Material.TransparentQueue;
        material.Set(s_blendSource, isOpaque ? 1 : 5);
        material.Set(s_blendTarget, isOpaque ? 0 : 10);
    }

    private void Light(Material material)
    {
        material.SetKeyword("USERLIGHT_ON", _useUserLight);
        // Colour, intensity and direction keep their last values in the material; the keyword
        // alone switches them off.
        if (!_useUserLight) return;
        material.Set(s_lightColor, _userLightColor);
        material.Set(s_lightIntensity, _userLightIntensity);
        material.Set(s_lightDirection, new Vector4(_userLightDirection, 0));
    }
}
