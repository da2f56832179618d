/*
 * Stands atlas sprites in the world in two rows: upright and untinted in front, tinted, half clear
 * and turned behind. Build sets the camera and both rows, and Add makes one sprite.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("sprites", "Pictures that stand in the world: tinted, turned, partly behind each other")]
internal static class Sprites
{
    /// <summary>
    /// Each name must be a sprite in the common atlas, since Add builds the asset key from it.
    /// </summary>
    private static readonly string[] s_names = ["Sword", "Gem", "Coin", "Star", "Heart", "Map"];

    public static void Build(Stage stage)
    {
        stage.Camera.Transform.Position = new Vector3(0, 1.6f, -4.5f);
        stage.Camera.Transform.LookAt(new Vector3(0, 0.9f, 0));
        Stage.Add(Props.Ground(30, 15, new Color(0.5f, 0.6f, 0.42f)), new Material("Lit"), Vector3.Zero, "Ground");
        for (var i = 0; i < s_names.Length; i++)
        {
            Add(s_names[i], new Vector3(i - 2.5f, 0.6f, 0), Color.White, turn: 0);
            // Shifted right by 0.3 and one unit back, so the front sprite hides part of it. The
            // turn goes from -50 to 50 degrees in steps of 20.
            Add(s_names[i], new Vector3(i - 2.2f, 1.3f, 1), new Color(0.75f, 0.85f, 1, 0.55f), turn: i * 20 - 50);
        }
    }

    private static void Add(string name, Vector3 place, Color color, float turn)
    {
        var sprite = new SceneObject(name).AddComponent<SpriteRenderer>();
        sprite.Transform.Position = place;
        sprite.Transform.EulerAngles = new Vector3(0, turn, 0);
        sprite.Sprite = Assets.Load<Sprite>($"UI_New/Atlas/AT_Common:{name}");
        sprite.Color = color;
    }
}
