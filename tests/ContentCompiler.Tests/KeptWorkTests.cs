/*
 * Checks that work kept from an earlier run never makes the store differ from one compiled from
 * nothing, and that it is really used when it may be. One test edits sources that depend on each
 * other and compares the store with a fresh one after each edit. The other plants a false colour
 * in the kept data and watches whether it reaches the finished picture. Both read results from the
 * store, the first as bytes and the second through a host.
 */
namespace ContentCompiler.Tests;

/// <summary>Meshes, pictures and sounds that nothing has changed are taken over from the last run, and no others.</summary>
public sealed class KeptWorkTests : ContentFolders
{
    /// <summary>
    /// The files lean on each other, so that a change has to travel. Icons draws the Dot of Shared
    /// and the Head of Lamp; Lamp takes its bones from Post, its Knob from Knobs and its colours
    /// from the palette; Chimes is played by the Pad of Band.
    /// </summary>
    private static readonly (string Path, string Text)[] s_sources =
    [
        ("Models/Lanternreach.palette.xml", """<Palette><Color name="red" rgb="#FF0000"/><Color name="blue" rgb="#0000FF"/><Color name="peach" rgb="#FFCCAA"/><Color name="chestnut" rgb="#553311"/></Palette>"""),
        ("Models/Skeletons/Post.skeleton.xml", """<Skeleton><Bone name="Root" at="0 0 0"/><Bone name="Top" parent="Root" at="0 1 0"/></Skeleton>"""),
        ("Models/Character.material.xml", """<Material shader="Quillmoth/Character"/>"""),
        ("Models/Parts/Knobs.parts.xml", """<Parts><Part name="Knob"><Ball joint="Top" size="0.2" color="main"/></Part></Parts>"""),
        ("Models/Lamp.model.xml", """
            <Model><Skeleton from="Post"/>
              <Part name="Foot"><Box joint="Root" size="0.3 1 0.3" color="red"/></Part>
              <Part name="Head"><Use part="Knobs#Knob" main="red"/></Part>
              <Part name="Other" like="Head" red="blue"/>
            </Model>
            """),
        ("UI_New/Atlas/Shared.sprites.xml", """<sprites><sprite name="Dot" size="32 32"><circle at="16 16 9" fill="red"/></sprite><color name="red" value="#FF0000"/></sprites>"""),
        ("UI_New/Atlas/Icons.sprites.xml", """
            <sprites density="1"><color name="ground" value="#00FF00"/>
              <form name="tile"><box at="0 0 32 32" fill="ground"/></form>
              <form name="double"><use form="tile" at="4 4 12"/></form>
              <sprite name="Tile" size="16 16"><use form="double"/></sprite>
              <sprite name="Dot" size="16 16"><use form="Shared#Dot" at="0 0 16"/></sprite>
              <sprite name="Lamp" size="24 24"><model of="Lamp" parts="Head" at="0 0 24 24"/></sprite>
            </sprites>
            """),
        ("Sounds/Band.instruments.xml", """<instruments><Instrument name="Pad"><Tone wave="Sine" release="0.1"/></Instrument></instruments>"""),
        ("Sounds/Chimes.sounds.xml", """<Sounds><Sound name="Chime" tempo="240"><Part instrument="Pad">A4</Part></Sound></Sounds>"""),
    ];

    /// <summary>Each changes something that another file, or another place of the same file, is made from.</summary>
    private static readonly (string Path, string Old, string New)[] s_edits =
    [
        ("UI_New/Atlas/Icons.sprites.xml", "#00FF00", "#00FFFF"),
        ("UI_New/Atlas/Icons.sprites.xml", "at=\"0 0 32 32\"", "at=\"8 8 16 16\""),
        ("UI_New/Atlas/Icons.sprites.xml", "density=\"1\"", "density=\"2\""),
        ("UI_New/Atlas/Shared.sprites.xml", "16 16 9", "16 16 5"),
        ("Models/Parts/Knobs.parts.xml", "size=\"0.2\"", "size=\"0.2 0.4 0.2\""),
        ("Models/Skeletons/Post.skeleton.xml", "0 1 0", "0 1.5 0"),
        ("Models/Lamp.model.xml", "red=\"blue\"", "red=\"peach\""),
        ("Models/Lanternreach.palette.xml", "#FFCCAA", "#00FF00"),
        ("Sounds/Band.instruments.xml", "Sine", "Triangle"),
        ("Sounds/Chimes.sounds.xml", "A4", "C5"),
    ];

    /// <summary>
    /// Each edit is compiled twice, once over the used store and once into an empty folder, and the
    /// two results must agree byte for byte.
    /// </summary>
    [Fact]
    public void AfterEachChangeTheStoreIsThatOfAFreshRun()
    {
        foreach (var (path, text) in s_sources) Put(path, text);
        Assert.Empty(Compile());
        var before = Files("store");
        foreach (var (path, old, changed) in s_edits)
        {
            var text = File.ReadAllText(Source(path));
            // Replace does nothing when the old text is missing, so a mistyped edit would
            // otherwise pass unnoticed.
            Assert.Contains(old, text);
            Put(path, text.Replace(old, changed));
            Assert.Empty(Compile());
            // Compiled starts from the store folder, so this path lies beside it and holds nothing
            // from earlier runs.
            Assert.Empty(Build.Run(Source(""), Compiled("../fresh")));

            var (after, fresh) = (Files("store"), Files("fresh"));
            // Both dictionaries are sorted, so their keys line up, and a file too many or too few
            // shows here before contents are compared.
            Assert.Equal(fresh.Keys, after.Keys);
            Assert.All(fresh, file => Assert.True(file.Value.SequenceEqual(after[file.Key]), $"{file.Key} is out of date after a change of {path}."));
            // An edit that alters no compiled file would prove nothing about kept work. The lookup
            // also expects that no edit adds a file.
            Assert.Contains(after, file => !file.Value.SequenceEqual(before[file.Key]));
            // Edits pile up: the next one starts from this state, not from the first sources.
            before = after;
            // Cleared so that the next comparison again starts from an empty folder.
            Directory.Delete(Compiled("../fresh"), recursive: true);
        }
    }

    /// <summary>
    /// The planted colour must survive a run of the same program, which shows that the pixels were
    /// taken over, and must vanish when the program's version differs.
    /// </summary>
    [Fact]
    public void WhatIsKeptIsTakenOverOnlyFromTheSameProgram()
    {
        // The placeholder takes a second sprite, which changes the file while the drawing of Kept
        // stays the same.
        const string Sheet = "<sprites density='1'><sprite name='Kept' size='8 8'><box at='0 0 8 8' fill='#102030'/></sprite>{0}</sprites>";
        Put("A.sprites.xml", string.Format(Sheet, ""));
        Assert.Empty(Compile());
        // Another colour shows where the pixels came from.
        var kept = File.ReadAllBytes(Compiled(".kept/a.sprites.xml"));
        // Only the first byte of each match of 10 20 30 is changed, which turns red from 0x10 to
        // 0x77. The bound keeps three bytes within the array.
        for (var i = 0; i + 2 < kept.Length; i++)
            if (kept.AsSpan(i, 3).SequenceEqual((byte[])[0x10, 0x20, 0x30])) kept[i] = 0x77;
        File.WriteAllBytes(Compiled(".kept/a.sprites.xml"), kept);

        // The sheet has to be made again for the new sprite, so a red of 0x77 can only come from
        // the kept pixels.
        Put("A.sprites.xml", string.Format(Sheet, "<sprite name='New' size='2 2'/>"));
        Assert.Empty(Compile());
        Assert.Equal(0x77, RedOfKept());
        Assert.Empty(Build.Run(Source(""), Compiled(""), ProgramVersion.Current with { All = "new", Library = "new" }));
        Assert.Equal(0x10, RedOfKept());

        // Reads a pixel four steps inside the corner of the 8 by 8 sprite, away from its edges.
        // The colour runs from 0 to 1, so times 255 and rounded it is the stored byte again.
        int RedOfKept()
        {
            using var host = new Engine.Host(new Engine.HostSettings { ContentFolder = Compiled("") });
            var sprite = Engine.Assets.Load<Engine.Sprite>("A:Kept")!;
            return (int)MathF.Round(sprite.Texture.GetPixel((int)sprite.Rectangle.X + 4, (int)sprite.Rectangle.Y + 4).R * 255);
        }
    }

    /// <summary>All that the game may load.</summary>
    private SortedDictionary<string, byte[]> Files(string store)
    {
        var root = Path.GetFullPath(Compiled("../" + store));
        // Names that start with a dot are left out, which drops the .kept folder: it may differ
        // between a used store and a fresh one.
        return new SortedDictionary<string, byte[]>(Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories)
            .Select(file => (Name: Path.GetRelativePath(root, file), File: file))
            .Where(file => !file.Name.StartsWith('.'))
            .ToDictionary(file => file.Name, file => File.ReadAllBytes(file.File)));
    }
}
