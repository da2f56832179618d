/*
 * Shows the text of a given word id until one of its three buttons hides the popup.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells how a mission is done that leads to no place.</summary>
public sealed partial class UIMissionDescPopup : Component
{
    [Authored] private Button _backGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private TextGraphic _missionDescText = null!;
    [Authored] private Button _confirmeBtn = null!;

    public void SetData(int wordId_)
    {
        _missionDescText.SetText(wordId_);
        Owner.SetActive(true);
    }

    protected override void OnCreated()
    {
        // The buttons only deactivate the object, so SetData can open the same popup again with
        // another text.
        foreach (var button in (Button[])[_backGround, _closeButton, _confirmeBtn]) button.OnClick.Set(() => Owner.SetActive(false));
    }
}
