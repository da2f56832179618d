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
    private bool _isNews;

    public bool IsOpen { get; private set; } = true;

    /// <param name="contents">The class of the feature's screen.</param>
    /// <returns>False while it is locked.</returns>
    public bool Show(string contents)
    {
        _contents = contents;
        var status = ContentsOpenManager.GetContentsOpenStatus(contents, saveInfo: false);
        _isNews = status == ContentsOpenStatus.NewOpen;
        IsOpen = status != ContentsOpenStatus.NotOpen;
        _locked.Show(!IsOpen);
        _new.Show(_isNews);
        if (_reason) _reason.Text = IsOpen ? "" : ContentsOpenManager.GetContentsNotOpenMsg(contents);
        return IsOpen;
    }

    /// <summary>A page may open below another one: what is on it is new until somebody can see it.</summary>
    protected override void OnLateFrame()
    {
        if (!_isNews) return;
        _isNews = false;
        ContentsOpenManager.SaveContentsOpenInfo(_contents);
    }

    /// <summary>Whether a press may go on; if not, the player is told why.</summary>
    public bool Check()
    {
        if (IsOpen) _new.Show(false);
        else ContentsOpenManager.ShowContentsNotOpenPopup(_contents);
        return IsOpen;
    }
}
