using System.Xml.Linq;
using Engine;

namespace ContentCompiler.Models.Clips;

/// <summary>
/// Makes a clip of each movement that a file describes, or takes over from the files that it builds on, and a table of what happens
/// during them.
/// </summary>
[ContentStep(".clips.xml")]
internal sealed class ClipStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job)
    {
        var root = new Node(source, source.ReadXml());
        var skeleton = Skeleton.Read(new Node(source, new XElement("Skeleton", new XAttribute("from", root.Text("skeleton", "Person")))), job);
        var pace = root.Number("pace", 1);
        var girth = root.Number("girth", 0);
        var voice = root.Text("voice", "Person");
        var library = ClipLibrary.Read(root, job);
        root.Finish();

        var maker = skeleton.Find("Pelvis") == null ? null : new ClipMaker(skeleton, girth);
        var events = new EventTable(pace, voice, job);
        foreach (var clip in library.Clips)
        {
            events.Add(clip);
            var made = maker?.Make(new Motion(clip, library.Stances), pace) ?? new FreeMotion(clip, skeleton).Make();
            job.Write($"{source.AssetPath}/{made.Name}{ClipLoader.Extension}", ClipLoader.Write(made));
        }
        events.Write($"{source.AssetPath}/Events");
    }
}
