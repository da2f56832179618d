/*
 * Builds a font from files at fixed paths. The list is walked in order: the first pair whose
 * regular file exists becomes the font, the next one becomes its fallback, and the walk ends
 * there. If none exists, loading throws instead of returning null.
 */
namespace Engine.Text;

/// <summary>Stands in when the compiled store holds no font: looks for one with Latin and Hangul among the system's.</summary>
internal static class SystemFonts
{
    /// <summary>
    /// The order is the preference: an earlier entry wins over a later one, and at most two entries
    /// are ever loaded.
    /// </summary>
    private static readonly (string Regular, string Bold)[] s_known =
    [
        ("/usr/share/fonts/truetype/nanum/NanumSquareRoundR.ttf", "/usr/share/fonts/truetype/nanum/NanumSquareRoundB.ttf"),
        ("/usr/share/fonts/truetype/nanum/NanumGothic.ttf", "/usr/share/fonts/truetype/nanum/NanumGothicBold.ttf"),
        ("/usr/share/fonts/truetype/nanum/NanumBarunGothic.ttf", "/usr/share/fonts/truetype/nanum/NanumBarunGothicBold.ttf"),
        ("C:/Windows/Fonts/malgun.ttf", "C:/Windows/Fonts/malgunbd.ttf"),
        ("/System/Library/Fonts/Supplemental/AppleGothic.ttf", "/System/Library/Fonts/Supplemental/AppleGothic.ttf"),
        ("/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf", "/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf"),
    ];

    public static Font Load()
    {
        Font? first = null;
        foreach (var (regular, bold) in s_known)
        {
            if (!File.Exists(regular)) continue;
            // Only the regular file is required; without the bold one the font is given null for
            // it.
            var font = new Font(File.ReadAllBytes(regular), File.Exists(bold) ? File.ReadAllBytes(bold) : null)
            {
                Name = Path.GetFileNameWithoutExtension(regular),
            };
            if (first == null)
            {
                first = font;
                continue;
            }
            first.Fallbacks.Add(font);
            break;
        }
        if (first == null) throw new FileNotFoundException("No font was found. Install the package fonts-nanum.");
        Log.Info($"The content holds no font; using {first.Name} of this system.");
        return first;
    }
}
