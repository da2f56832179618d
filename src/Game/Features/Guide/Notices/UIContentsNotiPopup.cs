using Engine.UI;
using TBL.ContentsPopup;
using UIExtension;

namespace Game;

/// <summary>Announces a part of the game that has opened, and leads there.</summary>
public sealed partial class UIContentsNotiPopup : UIPopup
{
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private Image _img = null!;
    [Authored] private Button _dim = null!;
    [Authored] private Button _closeBtn = null!;
    [Authored] private Button _confirmBtn = null!;
    [Authored] private TextGraphic _txtConfirmBtn = null!;

    /// <summary>Nobody has read it sooner: such a press was meant for the world.</summary>
    private const float SecondsToRead = 0.6f;

    private ContentsPopup? _tbl;
    private float _shownFor;

    public void Init(ContentsPopup tbl)
    {
        _tbl = tbl;
        _txtName.SetText(tbl.ContentsName);
        _txtDesc.SetText(tbl.ContentsDesc);
        _txtConfirmBtn.SetText(tbl.ButtonText);
        _img.Show(tbl.ImgPath.Length > 0);
        if (tbl.ImgPath.Length > 0) _img.Sprite = Global.UIManager.GetIconSprite(tbl.ImgPath, true);
    }

    /// <summary>The key that goes on in conversations takes it away, without leading anywhere.</summary>
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        _shownFor += deltaTime;
        if (Input.WentDown(Key.Space) && Global.UIManager.IsInFront(this)) Dismiss();
    }

    /// <summary>Whoever clicked on something in the world just then has not read a word.</summary>
    private void Dismiss()
    {
        if (_shownFor > SecondsToRead) OnClose(true);
    }

    protected override void OnStarted()
    {
        _closeBtn.OnClick.Set(() => OnClose(true));
        _dim.OnClick.Set(Dismiss);
        _confirmBtn.OnClick.Set(Confirm);
    }

    private void Confirm()
    {
        OnClose(true);
        if (_tbl is { ContentsTableID: > 0 } announced) Main.Instance.ContentsLink(announced.ContentsTableID, -1);
    }
}
