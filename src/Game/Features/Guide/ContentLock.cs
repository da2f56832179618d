using Engine.UI;

namespace Game;

/// <summary>
/// On a button, tab or card that leads to a feature: shows whether it is open, and answers a press on a closed one with the reason.
/// </summary>
public sealed partial class ContentLock : UIComponent
{
    [Authored] private SceneObject? _locked;
    [Authored] private TextGraphic? _reason;
    [Authored] private SceneObject? _new;

    private string _contents = "";

    public bool IsOpen { get; private set; } = true;

    /// <param name="contents">The class of the feature's screen.</param>
    /// <returns>False while it is locked.</returns>
    public bool Show(string contents)
    {
        _contents = contents;
        var status = ContentsOpenManager.GetContentsOpenStatus(contents, saveInfo: true);
        IsOpen = status != ContentsOpenStatus.NotOpen;
        _locked.Show(!IsOpen);
        _new.Show(status == ContentsOpenStatus.NewOpen);
        if (_reason) _reason.Text = IsOpen ? "" : ContentsOpenManager.GetContentsNotOpenMsg(contents);
        return IsOpen;
    }

    /// <summary>Whether a press may go on; if not, the player is told why.</summary>
    public bool Check()
    {
        if (IsOpen) _new.Show(false);
        else ContentsOpenManager.ShowContentsNotOpenPopup(_contents);
        return IsOpen;
    }
}
