using Engine.UI;

namespace Game;

/// <summary>Lets the character gather things by itself.</summary>
public partial class AutoCollectWidget : UIComponent
{
    private const int NothingHere = 908000440;

    [Authored] private SceneObject autoOff = null!;
    [Authored] private SceneObject autoCollectObj = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private bool isAutoCollect;

    public void OnChangeAutoCollectState()
    {
        Show(!isAutoCollect);
        if (!isAutoCollect)
        {
            Global.AutoInteractManager.StopAutoCollect();
            return;
        }
        Global.AutoInteractManager.PlayAutoCollect();
        // The character stands still then, however long it is told to gather.
        if (!AutoInteractPropManager.IsAnythingHere) OwnPlayer.Current?.TellWhyNot(NothingHere);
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
