/*
 * Draws the finished picture of a camera from the fields of the component. Pass receives the
 * picture and hands it to Draw, which first lets a second camera add to it, then makes the glow,
 * fills the composite material and draws with it, through a radial blur if wanted. The composite
 * material is shared with the colour grading, whose keywords and tables stay set on it between
 * pictures. Borrowed textures have to be returned once the last draw that reads them is done.
 */
using System.Numerics;

namespace Game;

public partial class HDROutput
{
    private readonly Material _BrightPassMaterial = new("BrightPass");
    private readonly Material _BlurPassMaterial = new("BlurPass");
    private readonly Material _RadialBlurMaterial = new("RadialBlur");

    /// <summary>Draws the effects.</summary>
    private sealed class Pass : PostPass
    {
        public HDROutput? Effects;

        protected override void OnPicture(RenderTexture source, RenderTexture? destination)
        {
            // Once the effects are gone the picture is still passed on unchanged, as otherwise
            // nothing would reach the destination.
            if (Effects) Effects.Draw(source, destination);
            else source.DrawTo(destination);
        }
    }

    private void Draw(RenderTexture source, RenderTexture? destination)
    {
        if (secondCamera.Live() is { } second)
        {
            // Renders into the source before the glow is taken from it, so what the second camera
            // shows glows and is graded too.
            second.Target = source;
            second.Render();
        }
        var glow = isApplyGlow ? DrawGlow(source) : null;
        // Without glow the texture is null, and the two intensities below become 0 and 1, so
        // earlier values don't linger in the material.
        _HDRCompositeMaterial.Set("_BlurTex", glow);
        _HDRCompositeMaterial.Set("_GlowIntensity", isApplyGlow ? glowIntensity : 0);
        _HDRCompositeMaterial.Set("_OutputIntensity", isApplyGlow ? outputIntensity : 1);
        // BlindRatio is added after the scaling, so it brightens even when ExposureRatio is 0.
        _HDRCompositeMaterial.Set("_Exposure", BlindRatio + ExposureRatio * Exposure);
        // The second number shrinks as a positive ratio grows: 0 gives 1, and 1 gives 1 / 1.5,
        // about 0.67. A negative ratio keeps it at 1.
        _HDRCompositeMaterial.Set("_distortIntensity", new Vector4(distortRatio, distortRatio < 0 ? 1 : 1 / (distortRatio * 0.5f + 1), 0, 0));
        _HDRCompositeMaterial.Set("_GrayScaleIntensity", GrayScaleIntensity);
        EnableKeyword(_HDRCompositeMaterial, "UNREAL_TONEMAP_ON", UseUnrealTonemapping);
        EnableKeyword(_HDRCompositeMaterial, "GRAYSCALE_ON", UseGrayScale);
        if (UseRadialBlur) DrawBlurred(source, destination);
        else source.DrawTo(destination, _HDRCompositeMaterial);
        // Only now, since the composite draw above reads it.
        if (glow != null) glow.Return();
    }

    private void DrawBlurred(RenderTexture source, RenderTexture? destination)
    {
        // The radial blur works on the composited picture, so that is drawn to a borrowed texture
        // of full size first.
        var whole = RenderTexture.Borrow(source.Width, source.Height);
        source.DrawTo(whole, _HDRCompositeMaterial);
        _RadialBlurMaterial.Set("_SampleDist", RadialBlurSampleDist);
        _RadialBlurMaterial.Set("_SampleStrength", RadialBlurSampleStrength);
        whole.DrawTo(destination, _RadialBlurMaterial);
        whole.Return();
    }

    /// <summary>What is bright enough, blurred a little further out each time.</summary>
    private RenderTexture DrawGlow(RenderTexture source)
    {
        // A quarter of each side, so 1920 by 1080 becomes 480 by 270 and each blur pass touches a
        // sixteenth of the pixels. Two are needed because each pass reads one and writes the
        // other.
        var (one, other) = (RenderTexture.Borrow(source.Width / 4, source.Height / 4), RenderTexture.Borrow(source.Width / 4, source.Height / 4));
        _BrightPassMaterial.Set("_GlowThreshold", glowThreshold);
        _BrightPassMaterial.Set("_GlowPreIntensity", glowPreIntensity);
        _BrightPassMaterial.Set("_BloomIntensity", bloomIntensity);
        source.DrawTo(one, _BrightPassMaterial);
        for (var pass = 0; pass < _iterations; pass++)
        {
            // With a spread of 0.6 the passes use 0.5, 1.1, 1.7 and so on.
            var offset = blurSpread * pass + 0.5f;
            _BlurPassMaterial.Set("_BlurOffset", new Vector4(offset, offset, 0, 0));
            one.DrawTo(other, _BlurPassMaterial);
            (one, other) = (other, one);
        }
        // After the swap the newest result is in one, or the bright pass itself if there were no
        // iterations. The caller has to return it.
        other.Return();
        return one;
    }

    protected override void OnDestroyed()
    {
        // The component created these materials itself, the composite one included, so it destroys
        // them with itself.
        Destroy(_BrightPassMaterial);
        Destroy(_BlurPassMaterial);
        Destroy(_RadialBlurMaterial);
        Destroy(_HDRCompositeMaterial);
    }
}
