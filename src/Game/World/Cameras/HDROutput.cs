namespace Game;

/// <summary>
/// The effects over a camera's picture: glow, exposure, colours and blur. Devices that draw without a graphics card go without them.
/// The picture is only worked on while one of them changes something.
/// </summary>
public partial class HDROutput : Component
{
    /// <summary>Tells all shaders that bright colours glow.</summary>
    private const string GlowsOnScreen = "FAKE_HDR_ON";

    private const float GreatestOutputRatio = 0.99f;

    private static int _referenceCount;

    /// <summary>Brightness from which the picture glows.</summary>
    public float glowThreshold = 1;
    public float glowPreIntensity = 1;
    public float glowIntensity = 1;
    public float bloomIntensity;
    public float outputIntensity = 1;
    public float outputRatio = 0.5f;

    /// <summary>Bends the picture: out of it above 0, into it below.</summary>
    public float distortRatio;
    public float blurSpread = 0.5f;

    /// <summary>Brightens the whole picture; 1 leaves it as it is.</summary>
    public float Exposure = 1;
    public bool isApplyGlow = true;
    public bool UseGrayScale;
    public float GrayScaleIntensity = 1;
    public bool UseRadialBlur;
    public float RadialBlurSampleDist = 1;
    public float RadialBlurSampleStrength = 2.2f;
    public bool UseUnrealTonemapping;

    /// <summary>Drawn into the same picture before the effects.</summary>
    [Waiting("One camera draws all.")]
    public Camera? secondCamera;

    [Authored] private int _iterations = 3;
    private float _initialExposure = 1;
    private bool _thisCameraEnabled;
    private Camera? _thisCamera;
    private Pass? _pass;

    /// <summary>How often the glow is blurred.</summary>
    public int iterations
    {
        get => _iterations;
        set => _iterations = value;
    }

    /// <summary>Multiplies the exposure: weather and lightning change it for a while.</summary>
    public float ExposureRatio { get; set; } = 1;

    /// <summary>Added to the exposure.</summary>
    public float BlindRatio { get; set; }

    /// <summary>On while an enabled camera has these effects.</summary>
    public static bool UseFakeHDR
    {
        get => ShaderGlobals.HasKeyword(GlowsOnScreen);
        set
        {
            if (value ? _referenceCount <= 1 : _referenceCount < 1) ShaderGlobals.SetKeyword(GlowsOnScreen, value);
        }
    }

    private bool ChangesPicture => isApplyGlow || UseRadialBlur || UseGrayScale || UseUnrealTonemapping || distortRatio != 0
        || BlindRatio + ExposureRatio * Exposure != 1 || IsGraded || secondCamera;

    public void ResetToInitialValues() => (ExposureRatio, BlindRatio, Exposure) = (1, 0, _initialExposure);

    /// <summary>Gives another camera's effects these settings, apart from whether it glows and bends.</summary>
    public void Copy(HDROutput hdrscript)
    {
        hdrscript.glowIntensity = glowIntensity;
        hdrscript.outputIntensity = outputIntensity;
        hdrscript.glowPreIntensity = glowPreIntensity;
        hdrscript.glowThreshold = glowThreshold;
        hdrscript.bloomIntensity = bloomIntensity;
        hdrscript.iterations = iterations;
        hdrscript.blurSpread = blurSpread;
        hdrscript.ExposureRatio = ExposureRatio;
        hdrscript.Exposure = Exposure;
        hdrscript.BlindRatio = BlindRatio;
        hdrscript.outputRatio = outputRatio;
        hdrscript.UseGrayScale = UseGrayScale;
        hdrscript.GrayScaleIntensity = GrayScaleIntensity;
        hdrscript.UseRadialBlur = UseRadialBlur;
        hdrscript.RadialBlurSampleDist = RadialBlurSampleDist;
        hdrscript.RadialBlurSampleStrength = RadialBlurSampleStrength;
        hdrscript.UseColorGradingLUT = UseColorGradingLUT;
        hdrscript.ColorGradingLUT = ColorGradingLUT;
        hdrscript.ColorGradingIntensity = ColorGradingIntensity;
        hdrscript.UseUnrealTonemapping = UseUnrealTonemapping;
    }

    protected override void OnEnabled()
    {
        _thisCamera = GetComponent<Camera>();
        Count(_thisCamera is { Enabled: true });
    }

    protected override void OnStarted()
    {
        if (Global.DisableImageEffect) Enabled = false;
        _initialExposure = Exposure;
    }

    protected override void OnLateFrame()
    {
        Count(_thisCamera is { Enabled: true });
        if (_thisCameraEnabled)
        {
            var ratio = MathF.Min(outputRatio, GreatestOutputRatio);
            ShaderGlobals.Set("_OutputRatio", ratio);
            ShaderGlobals.Set("_InvGlowThreshold", glowThreshold / (1 - ratio));
        }
        UpdateGrading(Clock.Delta);
        if (_thisCamera == null) return;
        if (_pass == null) _pass = AddPass();
        _pass.Enabled = ChangesPicture;
    }

    protected override void OnDisabled()
    {
        Count(false);
        if (_pass.Live() is { } pass) pass.Enabled = false;
    }

    private Pass AddPass()
    {
        var pass = Owner.AddComponent<Pass>();
        pass.Effects = this;
        return pass;
    }

    private void Count(bool isDrawn)
    {
        if (_thisCameraEnabled == isDrawn) return;
        _thisCameraEnabled = isDrawn;
        _referenceCount = Math.Max(0, _referenceCount + (isDrawn ? 1 : -1));
        UseFakeHDR = isDrawn;
    }
}
