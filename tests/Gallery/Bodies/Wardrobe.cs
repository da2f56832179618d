using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Maths;

namespace Gallery.Bodies;

/// <summary>Brings bodies of the compiled content on stage, dressed and with their colours.</summary>
internal static class Wardrobe
{
    public static readonly string[] Players = [.. Of("Players", "Varnoth Quenlor Ashvel Nimsa Tovira Kesso")];
    public static readonly string[] People =
    [
        .. Of("People", "Maud Osk Pell Ditta Hob Wen Finch Greta Isolde Tobb"),
        .. Of("People", "Barnaby Quill Anselm Rosa Bram Yeva Corin Nan Ulric Jemima"),
    ];
    public static readonly string[] Monsters = [.. Of("Monsters", "Wickling TideCrab AnchorGolem")];
    public static readonly string[] Guardians =
    [
        .. Of("Guardians", "LittleWick Taper OldStub LampMoth MailGull QuayOwl DriftWhale StringRay BubbleSeal"),
        .. Of("Guardians", "TeacupCrab BellSnail HatTortoise WhistlingKettle LeftBoot BraveUmbrella"),
    ];

    /// <summary>What a guardian's friend becomes for a while.</summary>
    public static readonly string[] GreatForms = [.. Of("Guardians", "GreatWick GreatMoth GreatWhale GreatShell GreatKettle")];

    private static readonly string[] s_skins = ["F6CBAA", "DDA77B", "F2C1A0", "F9D8C0", "A06C49", "E6B48E"];
    private static readonly string[] s_hairs = ["7A4A33", "C8683A", "343040", "A98FCB", "E0553F", "4A3A36"];

    // Templates name classes of the game, which are known once its assembly has begun.
    static Wardrobe() => RuntimeHelpers.RunModuleConstructor(typeof(Game.Global).Module.ModuleHandle);

    /// <summary>Nothing when the content has no such body.</summary>
    /// <param name="outfit">Players have three of each part, and many more clothes and weapons.</param>
    public static SceneObject? Dress(string path, Vector3 place, float yaw = 180, int outfit = 1)
    {
        if (Assets.Load<SceneObject>(path) is not { } template) return null;
        var body = template.Copy(place, Rotation.FromEuler(0, yaw));
        var number = Array.IndexOf(Players, path);
        if (number < 0) return body;
        foreach (var part in (string[])["Head", $"Hair0{(outfit - 1) % 3 + 1}", $"Body{outfit:00}", $"Weapon{outfit:00}"])
        {
            if (Assets.Load<SceneObject>($"{path}_{part}") is not { } worn) continue;
            foreach (var renderer in worn.Copy(body.Transform).GetComponentsInChildren<Renderer>()) Dye(renderer, number);
        }
        return body;
    }

    /// <summary>Lays a floor and points the camera.</summary>
    public static void Show(Stage stage, float fieldOfView, Vector3 from, Vector3 at)
    {
        Stage.Add(Props.Ground(60, 20, new Color(0.66f, 0.66f, 0.56f)), new Material("Lit"), Vector3.Zero, "Ground");
        stage.Camera.FieldOfView = fieldOfView;
        stage.Camera.Transform.Position = from;
        stage.Camera.Transform.LookAt(at);
    }

    private static void Dye(Renderer renderer, int number)
    {
        if (renderer.Material is not { } material) return;
        if (Color.TryParse(s_skins[number], out var skin)) material.Set("_SkinColor", skin);
        if (Color.TryParse(s_hairs[number], out var hair)) material.Set("_HairColor", hair);
    }

    private static IEnumerable<string> Of(string folder, string names) => names.Split(' ').Select(name => $"Models/{folder}/{name}");
}
