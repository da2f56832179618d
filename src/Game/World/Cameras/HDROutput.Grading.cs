namespace Game;

// Colours by a table, and by another one for a while.
public partial class HDROutput
{
    private const string OneTable = "COLOR_GRADING_1TEX", TwoTables = "COLOR_GRADING_2TEX";

    public bool UseColorGradingLUT;

    /// <summary>Changes the colours of the picture; none leaves them as they are.</summary>
    public Texture? ColorGradingLUT;
    public float ColorGradingIntensity = 1;

    private readonly Material _HDRCompositeMaterial = new("Composite");

    /// <summary>A blend to the other table runs or is held; a blend back runs.</summary>
    private bool _isTemporary, _isReturning;
    private float _fadeDuration, _fadeTime;
    private Texture? _from, _to;

    private bool IsGraded => _HDRCompositeMaterial.HasKeyword(OneTable) || _HDRCompositeMaterial.HasKeyword(TwoTables);

    private Texture? OwnTable => UseColorGradingLUT ? ColorGradingLUT.Live() : null;

    /// <summary>Colours the picture by another table until <see cref="StopColorGradingTemporaryChange"/>.</summary>
    public void StartColorGradingTemporaryChange(float fadeDuration, Texture? temporaryLut)
    {
        if (_isTemporary) return;
        (_isTemporary, _isReturning, _fadeDuration, _fadeTime) = (true, false, fadeDuration, 0);
        (_from, _to) = (OwnTable, temporaryLut);
    }

    public void StopColorGradingTemporaryChange(float fadeDuration)
    {
        if (!_isTemporary) return;
        (_isTemporary, _isReturning, _fadeDuration, _fadeTime) = (false, true, fadeDuration, 0);
        (_from, _to) = (_to, _from);
    }

    /// <summary>Switches a keyword only when that changes it.</summary>
    public static void EnableKeyword(Material material, string keyword, bool on)
    {
        if (material.HasKeyword(keyword) != on) material.SetKeyword(keyword, on);
    }

    private void UpdateGrading(float delta)
    {
        if (!_isTemporary && !_isReturning)
        {
            Grade(OwnTable, null, 0, ColorGradingIntensity);
            return;
        }
        _fadeTime = MathF.Min(_fadeTime + delta, _fadeDuration);
        var share = _fadeDuration > 0 ? _fadeTime / _fadeDuration : 1;
        if (share < 1) Blend(_from.Live(), _to.Live(), share);
        else if (_isTemporary) Grade(_to.Live(), null, 0, ColorGradingIntensity);
        else
        {
            _isReturning = false;
            Grade(OwnTable, null, 0, ColorGradingIntensity);
        }
    }

    /// <summary>Where one side has no table, the other comes and goes by itself.</summary>
    private void Blend(Texture? from, Texture? to, float share)
    {
        if (from != null && to != null) Grade(from, to, share, ColorGradingIntensity);
        else if (to != null) Grade(to, null, 0, share * ColorGradingIntensity);
        else Grade(from, null, 0, (1 - share) * ColorGradingIntensity);
    }

    private void Grade(Texture? table, Texture? second, float share, float intensity)
    {
        EnableKeyword(_HDRCompositeMaterial, OneTable, table != null && second == null);
        EnableKeyword(_HDRCompositeMaterial, TwoTables, table != null && second != null);
        if (table == null) return;
        _HDRCompositeMaterial.Set("_ColorGradingLUT1", table);
        _HDRCompositeMaterial.Set("_ColorGradingLUT2", second);
        _HDRCompositeMaterial.Set("_ColorGradingLUTLerpValue", share);
        _HDRCompositeMaterial.Set("_ColorGradingIntensity", intensity);
    }
}
