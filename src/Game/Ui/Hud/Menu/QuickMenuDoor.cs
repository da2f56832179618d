using Engine.UI;
using TBL.ContentsTable;
using UIExtension;

namespace Game;

/// <summary>A button of the menu with the name of its feature, and a dot while something waits there.</summary>
public sealed partial class QuickMenuDoor : UIComponent
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private SceneObject _dot = null!;
    [Authored] private ContentLock _lock = null!;

    private string _screen = "";

    /// <param name="screen">The class of the feature's screen.</param>
    public void Show(string screen)
    {
        _screen = screen;
        _lock.Show(screen);
        if (Array.Find(Contents.Array_, row => row.UIMainClassName == screen) is { } contents) _name.Text = TextExtension.GetText(contents.TitleName);
    }

    /// <summary>Whether a press may go on; if not, the player is told why.</summary>
    public bool Check() => _lock.Check();

    public void ShowNotice()
    {
        if (FeatureNotices.Waits(_screen) is var waits && waits != _dot.Active) _dot.SetActive(waits);
    }
}
