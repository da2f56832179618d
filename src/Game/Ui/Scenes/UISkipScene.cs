using Engine.UI;

namespace Game;

/// <summary>Lets the player end a sequence early.</summary>
public sealed partial class UISkipScene : UIScene
{
    [Authored] private Button _skipBtn = null!;

    /// <summary>What is said meanwhile, between two dark bands.</summary>
    [Authored] private TextGraphic _caption = null!;
    [Authored] private SceneObject _bands = null!;
    private Action<float>? _skilCallBack;

    public bool Init(Action<float>? skilCallBack_)
    {
        _skilCallBack = skilCallBack_;
        _skipBtn.OnClick.Set(Skip);
        return true;
    }

    /// <summary>Tells the player something; nothing takes it away.</summary>
    public void Say(string text)
    {
        _bands.Show(true);
        _caption.Text = text;
        _caption.Show(text.Length > 0);
    }

    /// <summary>The button and the back key.</summary>
    public void Skip()
    {
        _skilCallBack?.Invoke(0);
        Global.UIManager.CloseScene(false, false);
    }
}
