using Engine.UI;

namespace Game;

/// <summary>Lets the character gather things by itself.</summary>
public partial class AutoCollectWidget : UIComponent
{
    [Authored] private SceneObject autoOff = null!;
    [Authored] private SceneObject autoCollectObj = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private bool isAutoCollect;

    public void OnChangeAutoCollectState()
    {
        Show(!isAutoCollect);
        if (isAutoCollect) Global.AutoInteractManager.PlayAutoCollect();
        else Global.AutoInteractManager.StopAutoCollect();
    }

    protected override void OnStarted() => Show(false);

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnChangeAutoCollectState();
    }

    private void Show(bool isOn)
    {
        isAutoCollect = isOn;
        autoOff.SetActive(!isOn);
        autoCollectObj.SetActive(isOn);
    }
}
