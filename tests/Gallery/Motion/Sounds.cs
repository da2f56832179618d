/*
 * Lists the sounds found in the content folder as buttons, under a heading for each subfolder.
 * Headings and buttons share one running place, which Put turns into a column and a row. All
 * buttons play through a single source, so starting one piece of music ends another.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Gallery.UI;

namespace Gallery.Motion;

[Exhibit("sound", "Every sound at a click; a second click on music ends it")]
internal static class Sounds
{
    private const int Rows = 15;

    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 14, 14, 1252, 692);
        var source = panel.Owner.AddComponent<AudioSource>();
        var place = 0;
        var store = Path.Combine(Options.Content, "sounds");
        foreach (var folder in Directory.GetDirectories(store).Order())
        {
            // A heading at the foot of a column would stand alone.
            if (place % Rows == Rows - 1) place++;
            var heading = page.Write("Heading", Named(folder), 0, 0, 190, panel);
            Put(heading.Rect, place++);
            foreach (var file in Directory.GetFiles(folder, "*.template").Order())
            {
                // The file on disk supplies just the name; the sound itself is loaded as an asset
                // by its path without the extension.
                var sound = Assets.Load<SceneObject>($"Sounds/{Path.GetFileName(folder)}/{Path.GetFileNameWithoutExtension(file)}")!;
                // An object with RandomSound offers all its clips, any other the one clip of its
                // AudioSource.
                AddButton(Named(file), sound.GetComponent<Game.RandomSound>()?.ramdomAudioClips ?? [sound.GetComponent<AudioSource>()!.Clip!]);
            }
        }

        void AddButton(string name, AudioClip[] variants)
        {
            var button = page.Add("Tab", 0, 0, 164, 36, panel);
            Page.Label(button, "Label", name);
            Put(button, place++);
            button.Owner.AddComponent<Touched>().Clicked = () =>
            {
                var clip = variants[Random.Shared.Next(variants.Length)];
                // Clips shorter than 20 count as effects and may overlap; longer ones are treated
                // as music and loop.
                if (clip.Length < 20)
                {
                    source.PlayOneShot(clip);
                    return;
                }
                // This must be asked before Stop, after which the source no longer plays.
                var ends = source.IsPlaying && source.Clip == clip;
                source.Stop();
                (source.Clip, source.Loop) = (clip, true);
                if (!ends) source.Play();
            };
        }
    }

    private static string Named(string path)
    {
        var name = Path.GetFileNameWithoutExtension(path);
        return char.ToUpperInvariant(name[0]) + name[1..];
    }

    private static void Put(Rect rect, int place)
    {
        // Places fill a column of 15 before the next begins: place 17 is column 1, row 2, with its
        // corner at (202, 114).
        var corner = new Vector2(30 + place / Rows * 172, 30 + place % Rows * 42);
        // The share of the pivot is added so that the top left corner lands on the spot, whatever
        // the pivot is.
        rect.AnchoredPosition = new Vector2(corner.X + rect.Width * rect.Pivot.X, -corner.Y - rect.Height * (1 - rect.Pivot.Y));
    }
}
