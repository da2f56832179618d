/*
 * Reads a clips file and, through its "from", the files it builds on into two tables by name. Read
 * starts at the given root, and Add calls itself for each basis before it stores the file's own
 * nodes.
 */
namespace ContentCompiler.Models.Clips;

/// <summary>The stances and movements of a file together with those that it builds on; of one name the nearest counts.</summary>
internal sealed class ClipLibrary
{
    private readonly Dictionary<string, Node> _stances = [];
    private readonly Dictionary<string, Node> _clips = [];

    public IReadOnlyDictionary<string, Node> Stances => _stances;

    public IEnumerable<Node> Clips => _clips.Values;

    public static ClipLibrary Read(Node root, ContentJob job)
    {
        var library = new ClipLibrary();
        library.Add(root, job);
        return library;
    }

    private void Add(Node root, ContentJob job)
    {
        if (root.Text("from", "") is { Length: > 0 } from)
        {
            var basis = job.Use($"Models/Clips/{from}.clips.xml") ?? throw root.Error($"There are no clips {from}.");
            // The basis goes first so that later entries replace it: if both files have a Clip
            // "Walk", the one of the file that names the basis stays.
            Add(new Node(basis, basis.ReadXml()), job);
        }
        foreach (var node in root.Children)
        {
            if (node.Kind == "Stance") _stances[node.Text("name")] = node;
            else if (node.Kind == "Clip") _clips[node.Text("name")] = node;
            else throw node.Error($"Clips have no {node.Kind}.");
        }
    }
}
