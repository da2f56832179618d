/*
 * Logs whether two renderers have equal materials, shared and own, but only when one of the two
 * references has changed since the last look. OnStarted and OnFrame both go through CompareAnew,
 * which remembers the pair it last reported.
 */
namespace Game;

/// <summary>Tells the log whether two renderers share their materials.</summary>
[Waiting("A tool for who builds bodies.")]
public sealed partial class MaterialTester : Component
{
    public MeshRenderer? meshRenderer1;
    public MeshRenderer? meshRenderer2;

    private MeshRenderer? _prevMeshRenderer1;
    private MeshRenderer? _prevMeshRenderer2;

    protected override void OnStarted() => CompareAnew();

    protected override void OnFrame() => CompareAnew();

    private void CompareAnew()
    {
        // The remembered pair starts as null, so nothing is logged while neither field has been
        // filled. New materials on the same renderers do not bring a new report.
        if (meshRenderer1 == _prevMeshRenderer1 && meshRenderer2 == _prevMeshRenderer2) return;
        (_prevMeshRenderer1, _prevMeshRenderer2) = (meshRenderer1, meshRenderer2);
        if (meshRenderer1 && meshRenderer2)
        {
            Tell("sharedMaterial", meshRenderer1.SharedMaterial == meshRenderer2.SharedMaterial);
            Tell("material", meshRenderer1.Material == meshRenderer2.Material);
            return;
        }
        if (!meshRenderer1) Write("meshRenderer1 is NULL!");
        if (!meshRenderer2) Write("meshRenderer2 is NULL!");
    }

    private static void Tell(string which, bool areEqual) => Write($"meshRenderer1.{which} is {(areEqual ? "" : "NOT ")}Equal to meshRenderer2.{which}!");

    private static void Write(string result) => Log.Info($"[Material Tester]\n{result}");
}
