using Engine.UI;

namespace Game.Tests.Ui;

/// <summary>The client with the real content, on which widgets are opened.</summary>
public abstract class UiHost() : GameHost(Path.Combine(AppContext.BaseDirectory, "../../../content"))
{
    protected static UIManager Manager => Global.UIManager;

    /// <summary>Clicks a button as a pointer does, by its path below a widget.</summary>
    protected static void Click(Component widget, string path) =>
        widget.Transform.Find(path)!.Owner.GetComponent<Button>()!.OnClick.Invoke();

    protected static string TextOf(Component widget, string path) =>
        widget.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text;
}
