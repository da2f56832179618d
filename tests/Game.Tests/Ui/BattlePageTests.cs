namespace Game.Tests.Ui;

public class BattlePageTests : UiHost
{
    [Fact]
    public void The_page_finds_drives_and_ends_its_parts()
    {
        var root = new SceneObject("Page");
        root.SetActive(false);
        var part = new SceneObject("Minimap", root.Transform).AddComponent<Part>();
        part.eName = eHUDName.Minimap;
        var page = root.AddComponent<UIBaseBattlePage>();
        root.SetActive(true);

        Assert.Same(part, page.GetChildHUD<Part>(eHUDName.Minimap));
        Assert.Null(page.GetChildHUD<Part>(eHUDName.Chat));
        page.OnUpdate(0.1f);
        page.Init();
        page.OnUpdate(0.1f);
        EngineObject.Destroy(root);
        Frames(1);
        Assert.Equal((1, 1), (part.Updates, part.Ends));
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    private sealed class Part : UIHUD
    {
        public int Updates { get; private set; }

        public int Ends { get; private set; }

        public override void OnUpdate(float deltaTime) => Updates++;

        public override void FinalizeHUD()
        {
            base.FinalizeHUD();
            Ends++;
        }
    }
}
