/*
 * Reads an instrument from a node whose children are its tones, calling Finish on each node once
 * its own values have been read.
 */
using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>Tones that sound together as one.</summary>
internal sealed record Instrument(string Name, Tone[] Tones)
{
    public static Instrument Read(Node node)
    {
        var name = node.Text("name");
        node.Finish();
        return new Instrument(name, [.. node.Children.Select(child =>
        {
            var tone = Tone.Read(child);
            child.Finish();
            return tone;
        })]);
    }
}
