/*
 * Builds a stage with two stepped rows of bodies, three classes to a row and three outfits to a
 * class, in front of a painted wall. Build has Troupe prepare managers, content and tables first,
 * then lays the steps, enters the bodies through Show and leaves props, light and camera to
 * Decorate. The bodies turn by their Turntable and act by their Actor, so nothing here runs once
 * Build has returned.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Bodies;

[Exhibit("outfits", "Every class in three outfits, as the game dresses them: they turn, walk, fight the air and die")]
internal static class Outfits
{
    private const int OutfitsOfAClass = 3;
    private const int ClassesInARow = 3;

    /// <summary>While one outfit stands, the next fights and the third falls.</summary>
    private const int ScenesBetween = 4;
    private const float Apart = 1.3f;
    private const float Step = 1.55f;

    /// <summary>How high the first row stands over the street.</summary>
    private const float Threshold = 0.4f;

    private static readonly Material s_painted = new("Lit");
    private static readonly Color s_boards = new(0.5f, 0.36f, 0.27f), s_edge = new(0.85f, 0.62f, 0.3f), s_wall = new(0.2f, 0.27f, 0.4f);

    public static void Build(Stage stage)
    {
        Troupe.Gather();
        // Whole rows only: six classes make two, while a seventh would not appear until there were
        // nine.
        for (var row = 0; row < Troupe.Classes.Length / ClassesInARow; row++)
        {
            var (height, z) = (row * Step, row * 2.2f);
            Block(new Vector3(0, height - Step, z + 0.35f), new Vector3(24, Step, 2.4f), s_boards);
            Block(new Vector3(0, height - 0.09f, z - 0.87f), new Vector3(24, 0.09f, 0.06f), s_edge);
            // The gap between classes is wider than the one between outfits. Column 0 stands at
            // -5.55, -4.25 and -2.95, and column 1 begins at -1.3, which is 1.65 further on
            // instead of 1.3.
            for (var column = 0; column < ClassesInARow; column++)
                for (var outfit = 1; outfit <= OutfitsOfAClass; outfit++)
                    Show(Troupe.Classes[row * ClassesInARow + column], outfit, new Vector3((column - 1) * 4.25f + (outfit - 2) * Apart, height, z));
        }
        Decorate(stage);
    }

    /// <summary>They begin a little turned, so that every picture has fronts and sides.</summary>
    private static void Show(eCharacterClassType type, int outfit, Vector3 place)
    {
        // Outfits 1, 2 and 3 face 186, 172 and 158 degrees. Troupe.Enter throws when there is no
        // such body, so Owner is not reached without one.
        var body = Troupe.Enter(type, outfit, place, 200 - outfit * 14).Owner;
        body.AddComponent<Turntable>();
        // Gives 0, 4 and 8 for the three outfits, which keeps them ScenesBetween apart.
        body.AddComponent<Actor>().First = (outfit - 1) * ScenesBetween;
    }

    private static void Decorate(Stage stage)
    {
        Block(new Vector3(0, -2, 3.9f), new Vector3(40, 12, 0.2f), s_wall);
        // The integer division comes first, so the ten tiles form two rows of five: z is -2.9 for
        // i below 5 and -6.9 from there on.
        for (var i = 0; i < 10; i++) Place("GroundCobble", new Vector3((i % 5 - 2) * 4, -Threshold, -2.9f - i / 5 * 4));
        foreach (var side in (float[])[-1, 1])
        {
            Place("Flowers", new Vector3(side * 2.2f, -Threshold, -1.75f));
            Place("Bush", new Vector3(side * 6.7f, -Threshold, -1.9f));
        }
        // The lanterns hang in a shallow arc, at 4.1 in the middle and 4.38 at both ends.
        for (var i = 0; i < 5; i++) Place("PaperLantern", new Vector3((i - 2) * 2.9f, 4.1f + MathF.Abs(i - 2) * 0.14f, 3.2f));
        stage.Sun.Transform.EulerAngles = new Vector3(42, 24, 0);
        stage.Sun.Color = new Color(1, 0.94f, 0.85f);
        foreach (var side in (float[])[-1, 1]) Stage.AddLantern(new Vector3(side * 5.5f, 3.6f, -2.6f), 9, new Color(1, 0.74f, 0.46f), 0.7f);
        stage.Camera.FieldOfView = 23.5f;
        stage.Camera.Transform.Position = new Vector3(0, 3.9f, -17);
        stage.Camera.Transform.LookAt(new Vector3(0, 1.78f, 1));
    }

    /// <summary>
    /// A prop that the content lacks is left out without a word, unlike a body, which stops the
    /// exhibit.
    /// </summary>
    private static void Place(string prop, Vector3 place) => Assets.Load<SceneObject>("Models/Props/" + prop)?.Copy(place, Quaternion.Identity);

    private static void Block(Vector3 place, Vector3 size, Color color) =>
        Stage.Add(Props.Box(1, 1, color), s_painted, place).Transform.LocalScale = size;
}
