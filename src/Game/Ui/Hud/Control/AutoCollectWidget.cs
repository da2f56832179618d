/*
 * Starts and stops automatic gathering from a button or a key and shows one of two objects for it.
 * The state lives in Global.AutoInteractManager and is read anew in each frame, so this widget
 * keeps no copy of it.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets the character gather things by itself.</summary>
public partial class AutoCollectWidget : UIComponent
{
    [Authored] private SceneObject autoOff = null!;
    [Authored] private SceneObject autoCollectObj = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    public void OnChangeAutoCollectState()
    {
        if (Global.AutoInteractManager.IsAutoCollect) Global.AutoInteractManager.StopAutoCollect();
        else Global.AutoInteractManager.PlayAutoCollect();
    }

    protected override void OnFrame()
    {
        // Key.None means that no key is assigned.
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnChangeAutoCollectState();
        // Others end it, too.
        var isOn = Global.AutoInteractManager.IsAutoCollect;
        autoOff.SetActive(!isOn);
        autoCollectObj.SetActive(isOn);
    }
}
