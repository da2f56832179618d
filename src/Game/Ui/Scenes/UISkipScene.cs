using Engine.UI;

namespace Game;

/// <summary>Lets the player end a sequence early.</summary>
public sealed partial class UISkipScene : UIScene
{
    [Authored] private Button _skipBtn = null!;
    private Action<float>? _skilCallBack;

    public bool Init(Action<float>? skilCallBack_)
    {
        _skilCallBack = skilCallBack_;
        _skipBtn.OnClick.Set(_OnClickSkipBtn);
        return true;
    }

    private void _OnClickSkipBtn()
    {
        _skilCallBack?.Invoke(0);
        Global.UIManager.CloseScene(false, false);
    }
}
