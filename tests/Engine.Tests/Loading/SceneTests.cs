/*
 * Checks how scenes are loaded, added and unloaded, using two small scene files that the
 * constructor writes before it opens the host. Loading goes on across frames, so the tests tick
 * the host and look at Scenes.Active, Scenes.Loaded and the operation. Panel.Calls is a static
 * list that the panels and the Witness share; its order shows what happened first.
 */
using System.Xml.Linq;
using Engine.Tests.Templates;

namespace Engine.Tests.Loading;

public sealed class SceneTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();
    private readonly Host _host;

    public SceneTests()
    {
        // The list is static and outlives a test, so leftovers would spoil the check of its first
        // entry.
        Panel.Calls.Clear();
        Write("levels/town.scene", """
            <scene>
              <o name="Sun"><SceneSettings fogDensity="0.25" walkableFrom="-5 -1 -5" walkableTo="5 5 5"/></o>
              <o name="Floor" layer="19"><BoxCollider size="20 1 20"/></o>
              <o name="Town"><Panel title="town"/></o>
            </scene>
            """);
        Write("levels/cave.scene", """<scene><o name="Cave"><Panel title="cave"/></o></scene>""");
        _host = new Host(new HostSettings { ContentFolder = _folder.PathOf("content") });
    }

    [Fact]
    public void ASceneWaitsAtNineTenthsUntilItMayTakeThePlaceOfTheOldOne()
    {
        var survivor = new SceneObject("Survivor");
        survivor.SurviveLoads();
        var old = new SceneObject("Old");
        // Runs when the old object is destroyed; an empty list at that moment proves that no panel
        // of the new scene has been at work yet.
        old.AddComponent<Witness>().Heard = () => Panel.Calls.Add($"old gone, town there: {Panel.Calls.Count > 0}");
        var loading = Scenes.LoadAsync("Town");
        loading.ActivationAllowed = false;
        _host.TickUntil(() => loading.Progress >= 0.9f);
        // Some frames more, to show that the load stays at 0.9 and the old scene stays alive for
        // as long as activation is held back.
        for (var i = 0; i < 3; i++) _host.Tick();
        Assert.Equal((0.9f, false, true), (loading.Progress, loading.Done, (bool)old));

        loading.ActivationAllowed = true;
        _host.TickUntil(() => loading.Done);
        // The file is called town, so the name follows the spelling of the request; "levels/town"
        // gives "town" in the next test.
        Assert.Equal("Town", Scenes.Active.Name);
        Assert.False(old);
        Assert.True(survivor);
        Assert.Equal("old gone, town there: False", Panel.Calls[0]);
        Assert.Equal(["Sun", "Floor", "Town"], Scenes.Active.RootObjects.Select(root => root.Name));
        // The fogDensity of the Sun object in the file, carried into the shader values by the
        // activation.
        Assert.Equal(0.25f, ShaderGlobals.GetVector("_fogInfo").W);
        // Inside the walkable area of -5 to 5 given in the file, and on top of the floor box.
        Assert.True(Scenes.Active.Navigation!.IsWalkable(4, 4));
    }

    [Fact]
    public void AnAdditionalSceneComesAndGoesBesideTheActiveOne()
    {
        var heard = new List<(string, SceneMode)>();
        Scenes.Activated += Hear;
        Scenes.Load("levels/town");
        // Load only takes effect with a frame, hence one tick after each call.
        _host.Tick();
        Scenes.Load("Cave", SceneMode.Additive);
        _host.Tick();
        Assert.Equal([("town", SceneMode.Single)], heard);
        Assert.Equal(("town", 2), (Scenes.Active.Name, Scenes.Loaded.Count));

        var unloading = Scenes.UnloadAsync("Cave");
        Assert.False(unloading.Done);
        _host.TickUntil(() => unloading.Done);
        Assert.Equal("town", Assert.Single(Scenes.Loaded).Name);

        void Hear((Scene Scene, SceneMode Mode) loaded)
        {
            heard.Add((loaded.Scene.Name, loaded.Mode));
            // Takes itself off during the event, which must not upset the sender; that is also why
            // the additive scene is missing from the list.
            Scenes.Activated -= Hear;
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("Nowhere")]
    public void AMissingSceneEndsTheLoadingAndLeavesTheOldOne(string name)
    {
        var old = new SceneObject("Old");
        var loading = Scenes.LoadAsync(name);
        // A scene that cannot be found still ends as done, so whoever waits for it does not hang.
        _host.TickUntil(() => loading.Done);
        Assert.True(old);
    }

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    private void Write(string path, string xml) => _folder.Write("content/" + path, TemplateNode.FromXml(XElement.Parse(xml)).ToBytes());

    private sealed class Witness : Component
    {
        public Action? Heard { get; set; }

        /// <summary>
        /// Tells the test the moment of destruction, which a later look at the object could not.
        /// </summary>
        protected override void OnDestroyed() => Heard?.Invoke();
    }
}
