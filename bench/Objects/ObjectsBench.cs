/*
 * Sets two costs of the engine against plain code that does the same. MeasureSteps calls the same
 * empty components once through an array and once through the host's frame. MeasureCopies makes
 * the same tree of 50 objects by hand and by copying a template. Describe with its Part method and
 * BuildInCode with Fill describe that tree twice, so a change to one has to be made in the other,
 * or the ratio compares unlike things.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace Bench.Objects;

/// <summary>What a frame costs when many components have steps, and what copying a template costs beside building it in code.</summary>
[Bench("objects")]
public static class ObjectsBench
{
    private const int Components = 10_000;
    private const int Copies = 200;

    public static void Run(Report report)
    {
        MeasureSteps(report);
        MeasureCopies(report);
    }

    private static void MeasureSteps(Report report)
    {
        using var host = new Host(new HostSettings());
        var steppers = new Stepper[Components];
        for (var i = 0; i < Components; i++)
        {
            var owner = new SceneObject();
            // The two types take turns, so that a call through Stepper does not meet the same
            // target each time.
            steppers[i] = i % 2 == 0 ? owner.AddComponent<EvenStepper>() : owner.AddComponent<OddStepper>();
        }

        var loop = report.Time("virtual calls over an array", () =>
        {
            foreach (var stepper in steppers) stepper.Step();
        });
        // The frame reaches the components through OnFrame, the loop above through Step; both are
        // empty.
        var frame = report.Time($"a frame of {Components:N0} components", () => host.Tick());
        report.Ratio("frame to loop", frame, loop, 2);
    }

    private static void MeasureCopies(Report report)
    {
        using var host = new Host(new HostSettings());
        // Built once and outside the measured time: only Copy is compared, not the reading of the
        // XML.
        var original = new TemplateBuilder(new NoAssets()).Build(TemplateNode.FromXml(Describe()));
        var inCode = report.Time("50 objects built in code", () => Repeat(BuildInCode), Copies);
        var copied = report.Time("50 objects copied from a template", () => Repeat(() => original.Copy()), Copies);
        report.Ratio("copy to code", copied, inCode, 3);
    }

    private static void Repeat(Func<SceneObject> make)
    {
        // Each object is destroyed at once, so that they do not pile up in the scene; both sides
        // carry this cost alike.
        for (var i = 0; i < Copies; i++) EngineObject.DestroyNow(make());
    }

    /// <summary>Seven rows of six cells, each object with a component.</summary>
    private static XElement Describe() => new("o", new XAttribute("name", "root"), Part("root"),
        Enumerable.Range(0, 7).Select(row => new XElement("o", new XAttribute("name", "row"), Part("row"),
            Enumerable.Range(0, 6).Select(cell => new XElement("o", new XAttribute("name", "cell"), Part("cell"))))));

    /// <summary>
    /// The attributes bear the names of the fields in the class Part, and their values are those
    /// that Fill sets.
    /// </summary>
    private static XElement Part(string title) => new(nameof(Part),
        new XAttribute("Title", title), new XAttribute("Speed", 2), new XAttribute("Offset", "1 2 3"), new XAttribute("Target", "/row"));

    /// <summary>
    /// Makes 1 root, 7 rows and 7 × 6 = 42 cells: 50 objects, as the titles of the measurements
    /// say.
    /// </summary>
    private static SceneObject BuildInCode()
    {
        var root = new SceneObject("root");
        var first = new SceneObject("row", root.Transform);
        Fill(root, "root", first);
        for (var i = 0; i < 7; i++)
        {
            // The first row exists before the loop, because the root already needs it as its
            // target.
            var row = i == 0 ? first : new SceneObject("row", root.Transform);
            Fill(row, "row", first);
            for (var j = 0; j < 6; j++) Fill(new SceneObject("cell", row.Transform), "cell", first);
        }
        return root;
    }

    private static void Fill(SceneObject owner, string title, SceneObject target)
    {
        var part = owner.AddComponent<Part>();
        part.Title = title;
        part.Speed = 2;
        part.Offset = new Vector3(1, 2, 3);
        part.Target = target;
    }
}
