using System.Xml.Linq;
using ContentCompiler.Models;
using ContentCompiler.Templates;

namespace ContentCompiler.Sounds;

/// <summary>What the game takes to play a sound: a source for the right part of the mix, ready for the pools.</summary>
internal sealed class SoundTemplate(Node node)
{
    /// <summary>Effect, BGM or Ambient.</summary>
    private readonly string _group = node.Text("group", "Effect");

    /// <summary>Heard from its place in the world.</summary>
    private readonly bool _placed = node.Flag("placed");

    /// <param name="variants">One of them is drawn each time.</param>
    public void Write(string path, string[] variants, bool loops, SourceFile source, ContentJob job)
    {
        var template = new XElement("o", new XAttribute("name", Path.GetFileName(path)), new XElement(
            "AudioSource",
            new XAttribute("clip", "@" + variants[0]),
            new XAttribute("loop", loops),
            new XAttribute("spatialBlend", _placed ? 1 : 0),
            new XAttribute("playOnActivation", variants.Length == 1)));
        if (variants.Length > 1)
            template.Add(new XElement("RandomSound", new XAttribute("ramdomAudioClips", string.Join(", ", variants.Select(variant => "@" + variant)))));
        template.Add(_group == "BGM"
            ? new XElement("BgmSound")
            : new XElement("SoundObject", new XAttribute("audioMixerGroupType", _group), new XAttribute("isSurroundEffect", _placed)));
        template.Add(new XElement("RecycleObject", new XAttribute("_type", "SoundInstance")));
        TemplateStep.Compile(template, source, job, path);
    }
}
