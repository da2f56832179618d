/*
 * Keeps the interface's colours as static fields and makes each one known to ColorNames under its
 * field's name. AddNames runs when the module loads and finds the fields by reflection, so a new
 * public colour field needs no further registration. Renaming a field also renames the colour for
 * templates and texts that use it.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.Text;

namespace Game;

/// <summary>
/// The colours of the interface. Templates, sprites and texts use them by name: <c>color="gold"</c>, <c>color="gold/40"</c>,
/// <c>&lt;color=gold&gt;</c>.
/// </summary>
public static class Palette
{
    // Texts
    public static readonly Color Text = Rgb(0xF3F6FC);
    public static readonly Color Soft = Rgb(0xD5DFF0);
    public static readonly Color Quiet = Rgb(0x9FB2D3);
    public static readonly Color Cream = Rgb(0xFFEFCB);
    /// <summary>On gold.</summary>
    public static readonly Color Ink = Rgb(0x35200A);
    /// <summary>On gold: more than one has.</summary>
    public static readonly Color Debt = Rgb(0xA10F08);

    // Meanings
    public static readonly Color Gold = Rgb(0xF6B94F);
    public static readonly Color Flame = Rgb(0xE58F2E);
    public static readonly Color Danger = Rgb(0xF2766A);
    public static readonly Color Good = Rgb(0x6FD69A);
    public static readonly Color Sky = Rgb(0x8FB4E8);
    public static readonly Color Violet = Rgb(0xB48CF2);

    // Surfaces, from the darkest
    public static readonly Color Night = Rgb(0x0A1221);
    public static readonly Color Deep = Rgb(0x111C32);
    public static readonly Color Panel = Rgb(0x1A2946);
    public static readonly Color Raised = Rgb(0x263A60);
    public static readonly Color Line = Rgb(0x3F5D92);

    public static readonly Color White = Color.White;
    public static readonly Color Black = Color.Black;
    public static readonly Color Clear = Color.Clear;

    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Templates may be read before any other code of the game has run.")]
    internal static void AddNames()
    {
        // Only public static fields are taken, and the cast demands that each holds a Color: one
        // of another type would throw while the module loads. Reading a field this way first runs
        // the initializers above.
        foreach (var color in typeof(Palette).GetFields(BindingFlags.Public | BindingFlags.Static)) ColorNames.Add(color.Name, (Color)color.GetValue(null)!);
    }

    /// <summary>
    /// Takes the bytes from the top down: 0xF6B94F gives 0xF6, 0xB9 and 0x4F. The casts drop the
    /// higher bits.
    /// </summary>
    private static Color Rgb(int rgb) => Color.FromBytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);
}
