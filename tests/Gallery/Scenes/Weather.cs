/*
 * Builds an evening landscape where trees fade into fog with distance. Build scatters the trees,
 * lowers and reddens the sun, and sets fog and sky. Fog goes through ShaderGlobals and the sky
 * through a static property, so neither belongs to an object of this scene.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("fog", "Evening sky and fog that swallows the distance")]
internal static class Weather
{
    public static void Build(Stage stage)
    {
        var material = new Material("Lit");
        Stage.Add(Props.Ground(240, 80, new Color(0.45f, 0.5f, 0.4f), hills: 1.6f), material, Vector3.Zero);
        var tree = Props.Tree();
        for (var i = 0; i < 90; i++)
        {
            var far = 8 + i * 1.1f;
            // A step of 2.4 radians, near the golden angle, scatters the trees without visible
            // rows while they recede from 8 to about 106.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            Stage.Add(tree, material, new Vector3(sin * far * 0.6f, -0.2f, 6 + far + cos * 5));
        }

        stage.Camera.Transform.Position = new Vector3(0, 3.5f, -8);
        stage.Camera.Transform.LookAt(new Vector3(0, 4.2f, 10));
        // A pitch of 9 degrees keeps the sun low, and the yaw of 190 sends its light towards the
        // camera.
        stage.Sun.Transform.EulerAngles = new Vector3(9, 190, 0);
        stage.Sun.Color = new Color(1, 0.66f, 0.42f);
        stage.Sun.Intensity = 0.9f;
        ShaderGlobals.Set("_fogColor_lowSpec", new Color(0.93f, 0.68f, 0.52f));
        ShaderGlobals.Set("_fogInfo", new Vector4(0, 0, 0, 0.022f));
        ShaderGlobals.Set("_fotDistTweak_lowSpec", 12);
        ShaderGlobals.Set("_UpperLowSpecColor", new Color(0.5f, 0.46f, 0.58f));
        Sky.Material = new Material("Sky");
        Sky.Material.Set("_Tint", new Color(0.33f, 0.36f, 0.6f));
        Sky.Material.Set("_FogHeight", 0.5f);
    }
}
