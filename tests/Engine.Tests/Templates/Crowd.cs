/*
 * Sets up a scene driven by seeded chance, for runs that must repeat exactly. The constructor
 * seeds Dice, builds three templates in which the later ones name the earlier, and copies the last
 * one into the scene. The class is also the source its own templates load from, and a reported
 * mistake throws instead of being collected.
 */
using System.Numerics;
using System.Xml.Linq;
using Maths;

namespace Engine.Tests.Templates;

/// <summary>A scene of a few templates that is never the same for two seeds, and always for one.</summary>
public sealed class Crowd : ITemplateSource
{
    private readonly Dictionary<string, SceneObject> _templates = [];

    public Crowd()
    {
        // Comes before the copies, since wanderers draw from Dice as they walk.
        Dice.Seed(42);
        Add("Mark", """<o name="Mark" active="false"><Mark lifetime="0.7"/></o>""");
        Add("Wanderer", """
            <o name="Wanderer">
              <Wanderer speed="2" gait="0 1, 0.5 3, 1 1" mark="@Mark" arrived="/:LeaveMark"/>
              <o name="Hand"><Transform pos="0 1 1" scale="0.5"/></o>
            </o>
            """);
        Add("Crowd", """
            <o name="Crowd">
              <Transform rotation="10 20 30"/>
              <o use="@Wanderer" name="Slow"><Wanderer speed="0.5"/></o>
              <o use="@Wanderer" name="Fast"><Wanderer speed="4"/></o>
              <o use="@Wanderer"/>
            </o>
            """);
        // Five copies at x = 0, 3, 6, 9 and 12, with three wanderers in each.
        for (var i = 0; i < 5; i++) _templates["Crowd"].Copy(new Vector3(i * 3, 0, 0), Quaternion.Identity);
    }

    /// <summary>The exact place of every object.</summary>
    public static string Describe() =>
        string.Join('\n', Scenes.FindComponents<Transform>().Select(at => $"{at.Name} {at.WorldMatrix}"));

    /// <summary>
    /// An unknown name throws, so a template must be added before another refers to it.
    /// </summary>
    public T? Load<T>(string path, int line) where T : class => _templates[path] as T;

    public void Report(int line, string message) => throw new InvalidDataException($"{line}: {message}");

    private void Add(string name, string xml) =>
        _templates.Add(name, new TemplateBuilder(this).Build(TemplateNode.FromXml(XDocument.Parse(xml, LoadOptions.SetLineInfo).Root!)));
}
