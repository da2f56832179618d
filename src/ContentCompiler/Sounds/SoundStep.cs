/*
 * Turns a sound description into recordings and a template that plays them. A lone Sound goes
 * straight to Make under the file's own path; otherwise Compile walks the children in order,
 * gathering instruments and making sounds on the spot. Record reads the shared instruments list as
 * filled so far, so an instrument must stand above the sounds that play it.
 */
using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>
/// Plays what files describe, and stores each recording with a template that plays it: "Sounds/Battle/Hit" for the sound Hit of
/// the file Sounds/Battle. A file that is one sound keeps its own path.
/// </summary>
[ContentStep(".sounds.xml")]
internal sealed class SoundStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job)
    {
        var root = new Node(source, source.ReadXml());
        var instruments = new List<Node>();
        if (root.Kind == "Sound")
        {
            Make(root, source.AssetPath, new SoundTemplate(root));
            return;
        }
        var template = new SoundTemplate(root);
        root.Finish();
        foreach (var node in root.Children)
        {
            if (node.Kind == "Instrument") instruments.Add(node);
            else if (node.Kind == "Sound") Make(node, $"{source.AssetPath}/{node.Text("name")}", template);
            else throw node.Error($"{node.Kind} is neither an Instrument nor a Sound.");
        }

        void Make(Node node, string path, SoundTemplate template)
        {
            var count = node.Count("variants", 1);
            string[] variants = count == 1 ? [path] : [.. Enumerable.Range(1, count).Select(variant => path + variant)];
            for (var i = 0; i < count; i++)
            {
                // Spreads the variants evenly from -1 to 1: three get -1, 0 and 1. A single one
                // gets 0, as the formula would divide zero by zero.
                var place = count == 1 ? 0 : 2f * i / (count - 1) - 1;
                job.Write(variants[i] + ".sound", Record(node, Path.GetFileName(variants[i]), place));
            }
            template.Write(path, variants, node.Flag("loops"), source, job);
        }

        // The key holds the markup of the instruments gathered so far, so a change to one of them
        // changes the key of the sounds below it.
        byte[] Record(Node node, string name, float place) => job.Keep(
            string.Join('\n', [name, node.Markup, .. instruments.Select(instrument => instrument.Markup)]),
            work => new SoundMaker(node, Band.Read(work, instruments), name, place).Make().ToBytes());
    }
}
