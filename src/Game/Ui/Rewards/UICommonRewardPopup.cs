using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Shows what the player was given, until he touches it or a few seconds have passed.</summary>
public partial class UICommonRewardPopup : UIWidget
{
    /// <summary>The countdown of a popup that waits for the player.</summary>
    internal const float Endless = float.MaxValue;

    public int DefaultTitleTextId = 40000040;
    public float AutoCloseTime = 4;

    [Authored] private RichText _titleText = null!;
    [Authored] private ScrollView _rewardListScrollView = null!;
    [Authored] private Rect _rewardList02_Transform = null!;
    [Authored] private Button _btnBackground = null!;
    [Authored] private Rect _rectRewardList = null!;
    [Authored] private GridLayout _gridLayoutRewardList = null!;
    [Authored] private float defaultHeight = 100;
    [Authored] private float maxHeight = 450;
    private float _autoCloseRemainTime;

    /// <summary>Shows the counts of all slots in large numbers.</summary>
    [Authored] public bool showBigSizeCount { get; set; }

    public override void OnUpdate(float deltaTime)
    {
        _autoCloseRemainTime -= deltaTime;
        if (_autoCloseRemainTime <= 0) OnClose(false);
    }

    public void SetTitle(int textId) => SetTitle(TextExtension.GetText(textId));

    public void SetTitle(string str)
    {
        _titleText.Text = str;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        SetTitle(DefaultTitleTextId);
        _btnBackground.OnClick.Set(OnClick_Background);
    }

    private void OnClick_Background() => OnClose(false);
}
