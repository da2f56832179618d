/*
 * Builds a daylit scene of ground, pillars and trees, with two lanterns that each pair a glowing
 * ball with a point of light. Build lays out the props with one shared material and dims the sun
 * to 0.75. AddLantern makes a separate material for each flame, so its glow doesn't spread to the
 * other props.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("lights", "A sun with shadows, soft sky light and warm lanterns")]
internal static class Lights
{
    public static void Build(Stage stage)
    {
        var material = new Material("Lit");
        Stage.Add(Props.Ground(80, 40, new Color(0.52f, 0.62f, 0.4f), hills: 1), material, Vector3.Zero, "Ground");
        Stage.Add(Props.Pillar(), material, new Vector3(-2.6f, 0, 1));
        Stage.Add(Props.Pillar(), material, new Vector3(2.6f, 0, 1));
        Stage.Add(Props.Box(1.2f, 1.2f, new Color(0.75f, 0.5f, 0.36f)), material, new Vector3(0.2f, 0, 1.5f));
        Stage.Add(Props.Ball(0.5f, new Color(0.8f, 0.78f, 0.7f)), material, new Vector3(-1, 0.5f, -1));
        for (var i = 0; i < 14; i++)
        {
            // Steps of 0.45 run from -2.9 to 2.95 radians, nearly a full circle. The remainders
            // vary the reach: 9 to 15 across and 9 to 18 in depth.
            var (sin, cos) = MathF.SinCos(i * 0.45f - 2.9f);
            Stage.Add(Props.Tree(), material, new Vector3(sin * (9 + i % 3 * 3), 0, 3 - cos * (9 + i % 4 * 3)));
        }
        AddLantern(material, new Vector3(-1.4f, 0, 0.2f));
        AddLantern(material, new Vector3(1.6f, 0, -0.6f));
        stage.Sun.Intensity = 0.75f;
    }

    private static void AddLantern(Material material, Vector3 place)
    {
        Stage.Add(Props.Lantern(), material, place);
        var flame = new Material("Lit");
        flame.Set("_GlowColor", new Color(1, 0.72f, 0.35f));
        // The light below sits at height 1.9, inside this ball at 1.93, so a shadow from the ball
        // would block its own lantern.
        Stage.Add(Props.Ball(0.2f, new Color(1, 0.9f, 0.6f), 8), flame, place + new Vector3(0, 1.93f, 0)).CastsShadows = false;
        Stage.AddLantern(place + new Vector3(0, 1.9f, 0), 5, new Color(1, 0.66f, 0.32f));
    }
}
