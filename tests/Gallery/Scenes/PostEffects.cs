/*
 * Reuses the lantern scene at night and passes the camera's picture through a glow and a colour
 * table. Build puts Finish on the camera's object. Finish sets its fixed material values once in
 * OnCreated, then for each picture extracts the bright parts, blurs them and combines them with
 * the source.
 */
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("post-effects", "Glow around what is bright, and colours graded by a table")]
internal static class PostEffects
{
    public static void Build(Stage stage)
    {
        Lights.Build(stage);
        // Comes after Lights.Build, which sets the sun's intensity itself and would otherwise have
        // the last word.
        stage.TurnToNight();
        stage.Camera.Owner.AddComponent<Finish>();
    }

    private sealed class Finish : PostPass
    {
        private readonly Material _bright = new("BrightPass");
        private readonly Material _blur = new("BlurPass");
        private readonly Material _composite = new("Composite");

        protected override void OnCreated()
        {
            _bright.Set("_GlowThreshold", 0.9f);
            _composite.Set("_GlowIntensity", 1);
            _composite.SetKeyword("COLOR_GRADING_1TEX", true);
            // White becomes (1.08, 0.98, 0.93) and black (0, 0, 0.07): warm lights, bluish
            // shadows.
            _composite.Set("_ColorGradingLUT1", Pictures.Grading(color => new Color(color.R * 1.08f, color.G * 0.98f, color.B * 0.86f + 0.07f)));
        }

        protected override void OnPicture(RenderTexture source, RenderTexture? destination)
        {
            // A quarter of each side means a sixteenth of the pixels to blur.
            var (one, other) = (RenderTexture.Borrow(source.Width / 4, source.Height / 4), RenderTexture.Borrow(source.Width / 4, source.Height / 4));
            source.DrawTo(one, _bright);
            for (var i = 0; i < 4; i++)
            {
                // The offset widens from 0.5 to 3.5. After each pass the two textures swap names,
                // so "one" holds the newest result.
                _blur.Set("_BlurOffset", new System.Numerics.Vector4(i + 0.5f));
                one.DrawTo(other, _blur);
                (one, other) = (other, one);
            }
            _composite.Set("_BlurTex", one);
            source.DrawTo(destination, _composite);
            // Returned after the composite has read the blur. The swaps exchange names only, so
            // both borrowed textures go back.
            one.Return();
            other.Return();
        }
    }
}
