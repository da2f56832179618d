using Engine.UI;

namespace Game;

/// <summary>Asks before the harder one of a dungeon's difficulties is chosen.</summary>
public sealed partial class UISelectDungeonHeroModePopup : UIComponent
{
    [Authored] private Button _btnLeft = null!;
    [Authored] private Button _btnRight = null!;

    public void Init(Action onClickRightBtnCallBack_)
    {
        _btnLeft.OnClick.Set(OnClose);
        _btnRight.OnClick.Set(() =>
        {
            onClickRightBtnCallBack_();
            OnClose();
        });
    }

    public void OnClose() => Owner.SetActive(false);
}
