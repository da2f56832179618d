using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A box with one button that needs no table, for whatever happens while the program starts.</summary>
public sealed partial class UIMsgPopupSystem : UIWidget
{
    private const int ConfirmText = 1017;

    [Authored] private Label _textContents = null!;
    [Authored] private Button _btnLeft = null!;
    [Authored] private SceneObject _contentObject = null!;
    private readonly Action?[] ButtonEvent = new Action?[(int)EUIMsgPopupButton.Max];

    /// <param name="offsetY">Moves the box up.</param>
    public void Init(string contents, Action? OnBtnLeftClick, float offsetY = 0)
    {
        SetContents(contents);
        _btnLeft.GetComponentInChildren<TextGraphic>().SetText(ConfirmText);
        AddBtnEventHandler(EUIMsgPopupButton.Left, OnBtnLeftClick);
        MoveBox(offsetY);
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _btnLeft.OnClick.Set(OnLeftButton);
    }

    public override void FinalizeWidget()
    {
        base.FinalizeWidget();
        MoveBox(0);
        _btnLeft.OnClick.RemoveAll();
    }

    public void SetContents(string InText)
    {
        _textContents.Text = InText;
    }

    public void AddBtnEventHandler(EUIMsgPopupButton ButtonType, Action? action) => ButtonEvent[(int)ButtonType] = action;

    /// <summary>Nothing opens this popup again once it was answered, so it does not stay behind.</summary>
    public void OnLeftButton()
    {
        if (!IsActive) return;
        try
        {
            ButtonEvent[(int)EUIMsgPopupButton.Left]?.Invoke();
        }
        finally
        {
            FinalizeWidget();
            OnClose(true);
        }
    }

    private void MoveBox(float offsetY)
    {
        _contentObject.Transform.LocalPosition = new Vector3(0, offsetY, 0);
    }
}
