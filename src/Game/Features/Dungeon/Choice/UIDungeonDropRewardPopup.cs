using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>All that the monsters of a dungeon may leave, over the screen that tells of the dungeon.</summary>
public sealed partial class UIDungeonDropRewardPopup : UIComponent
{
    private const int RewardsOf = 68100000;

    [Authored] private Button _closeBtn = null!;
    [Authored] private TextGraphic _titleText = null!;
    [Authored] private DropRows _drops = null!;

    public Action? onCloseCallback { get; set; }

    public void SetData(int title_, bool isDungeon_, int dungeonID_, int levelMode_)
    {
        _closeBtn.OnClick.Set(OnClose);
        _titleText.SetText(RewardsOf, TextExtension.GetText(title_));
        _drops.Show(isDungeon_, dungeonID_, levelMode_);
    }

    public void OnClose()
    {
        Owner.SetActive(false);
        onCloseCallback?.Invoke();
    }
}
