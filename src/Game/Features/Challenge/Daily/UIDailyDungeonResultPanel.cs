/*
 * Shows at most one of three marks for an outcome; SetResult opens the panel with it, and Close
 * clears the mark and hides the panel.
 */
using Engine.UI;

namespace Game;

/// <summary>Tells in one word how an errand ended.</summary>
public sealed partial class UIDailyDungeonResultPanel : UIComponent
{
    [Authored] private SceneObject goClear = null!;
    [Authored] private SceneObject goDeath = null!;
    [Authored] private SceneObject goTimeOver = null!;

    public enum ResultType
    {
        _NONE = 0,
        _CLEAR = 1,
        _DEATH = 2,
        _TIME_OVER = 3,
    }

    public ResultType Result { get; private set; }

    public void SetResult(ResultType resultType, Action? resultAction = null)
    {
        // _NONE changes nothing here, and resultAction is not called either; only Close takes a
        // mark away.
        if (resultType == ResultType._NONE) return;
        Owner.SetActive(true);
        Show(resultType);
        resultAction?.Invoke();
    }

    public void Close()
    {
        Show(ResultType._NONE);
        Owner.SetActive(false);
    }

    /// <summary>
    /// Sets all three objects each time, so the former mark goes out by itself. _NONE matches none
    /// of them.
    /// </summary>
    private void Show(ResultType type)
    {
        Result = type;
        goClear.SetActive(type == ResultType._CLEAR);
        goDeath.SetActive(type == ResultType._DEATH);
        goTimeOver.SetActive(type == ResultType._TIME_OVER);
    }
}
