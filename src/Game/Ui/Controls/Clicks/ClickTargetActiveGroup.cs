/*
 * Keeps the list of targets, which add themselves when they are created, and the background
 * colours that they read from it.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets one of its targets be on.</summary>
public sealed partial class ClickTargetActiveGroup : UIComponent
{
    /// <summary>
    /// While this is false, the targets leave their backgrounds as they are and the two colours
    /// below have no effect.
    /// </summary>
    [Authored] private bool isClickBackgroundColor;
    [Authored] private Color clickBackgroundColor = Color.White;
    [Authored] private Color unClickBackgroundColor = Color.White;
    private readonly List<ClickTargetActive> targetActiveList = [];

    public bool IsClickBackgroundColor => isClickBackgroundColor;

    public Color ClickBackgroundColor => clickBackgroundColor;

    public Color UnclickBackgroundColor => unClickBackgroundColor;

    public void Add(ClickTargetActive target) => targetActiveList.Add(target);

    /// <summary>Switches all others off.</summary>
    public void SetClick(ClickTargetActive clickTarget)
    {
        // The clicked target is passed over, so its page stays on.
        foreach (var target in targetActiveList)
            if (target && target != clickTarget) target.SetActive(false);
    }
}
