using System.Numerics;
using System.Xml.Linq;
using ContentCompiler.Models;
using ContentCompiler.Templates;
using Engine;
using Maths;

namespace ContentCompiler.Maps;

/// <summary>What can be seen of a scene from above: its models in their places, and its lamps.</summary>
internal sealed class Scenery : ITemplateSource
{
    private const string ModelEnding = ".model.xml";

    private readonly ContentJob _job;
    private readonly List<(string Path, Matrix4x4 Place)> _models = [];
    private readonly Dictionary<string, SceneObject?> _templates = [];

    private Scenery(ContentJob job) => _job = job;

    public List<(Vector3 Place, Vector3 Color, float Range)> Lamps { get; } = [];

    /// <summary>Of the box in which characters walk; none when they do not.</summary>
    public Vector3[] WalkableCorners { get; private set; } = [];

    /// <summary>Each model is made once, however often it stands in the scene.</summary>
    public IEnumerable<(Mesh Mesh, IEnumerable<Matrix4x4> Places)> MakeModels(ContentJob job) =>
        _models.GroupBy(model => model.Path, model => model.Place).Select(places => (MakeMesh(places.Key, job), places.AsEnumerable()));

    /// <summary>What feet walk on, each with its model's description: that says "steps" and the name of their sound.</summary>
    public IEnumerable<(Node Model, Mesh Mesh, IEnumerable<Matrix4x4> Places)> MakeGround(ContentJob job)
    {
        foreach (var places in _models.GroupBy(model => model.Path, model => model.Place))
            if (job.Use(places.Key) is { } file && new Node(file, file.ReadXml()) is var model && model.Has("steps")) yield return (model, MakeMesh(places.Key, job), places);
    }

    /// <summary>Differs when something else stands or shines here; the models themselves may have changed all the same.</summary>
    public string Describe() => string.Join('\n', _models.Select(model => model.ToString()).Concat(Lamps.Select(lamp => lamp.ToString())));

    public static Scenery Read(XElement scene, ContentJob job)
    {
        var scenery = new Scenery(job);
        TemplateStep.WithObjects(() => scenery.Gather(scenery.Build(scene).Transform, Matrix4x4.Identity));
        return scenery;
    }

    /// <summary>Templates are built as the game would; a model becomes an object whose only child bears its file's name.</summary>
    public T? Load<T>(string path, int line) where T : class
    {
        if (typeof(T) != typeof(SceneObject)) return null;
        // The entry comes first, since templates may refer to each other in a circle.
        if (_templates.TryAdd(path, null))
            _templates[path] = _job.Use(path + ModelEnding) is { } model ? Build(new XElement("o", new XElement("o", new XAttribute("name", "Model"), new XAttribute("tag", model.Path))))
                : _job.Use(path + ".xml") is { } template ? Build(template.ReadXml())
                : null;
        return _templates[path] as T;
    }

    /// <summary>Mistakes are told when the scene itself is checked.</summary>
    public void Report(int line, string message) { }

    private SceneObject Build(XElement template) => new TemplateBuilder(this).Build(TemplateNode.FromXml(template));

    private void Gather(Transform at, Matrix4x4 above)
    {
        if (!at.Owner.ActiveSelf) return;
        var place = Matrix4x4.CreateScale(at.LocalScale) * Matrix4x4.CreateFromQuaternion(at.LocalRotation) * Matrix4x4.CreateTranslation(at.LocalPosition) * above;
        if (at.Owner.Tag.EndsWith(ModelEnding)) _models.Add((at.Owner.Tag, place));
        if (at.GetComponent<Light>() is { Kind: LightKind.Point } lamp)
            Lamps.Add((place.Translation, new Vector3(lamp.Color.R, lamp.Color.G, lamp.Color.B) * lamp.Intensity, lamp.Range));
        if (at.GetComponent<SceneSettings>() is { } air && air.WalkableFrom != air.WalkableTo) WalkableCorners = [air.WalkableFrom, air.WalkableTo];
        if (at.GetComponent<Tiles>() is { } tiles && tiles.Tile)
            foreach (var (spot, turn) in tiles.Places())
                Gather(tiles.Tile.Transform, Matrix4x4.CreateFromQuaternion(Rotation.FromEuler(0, turn)) * Matrix4x4.CreateTranslation(spot) * place);
        foreach (var child in at.Children) Gather(child, place);
    }

    private static Mesh MakeMesh(string path, ContentJob job)
    {
        var (skeleton, pieces) = ModelStep.ReadPieces(job.Use(path)!, [], job);
        return new MeshMaker(skeleton).Make(path, pieces, reach: 0, ground: false);
    }
}
