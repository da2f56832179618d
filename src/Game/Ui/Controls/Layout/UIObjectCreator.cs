using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Shows so many copies of a template, such as stars. It is enabled only while there is something to do.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIObjectCreator : UIComponent
{
    /// <summary>The model of the copies; it does not show itself.</summary>
    public SceneObject? template;

    /// <summary>The copies' parent.</summary>
    public Transform? root;

    [Authored] private int mValue;

    /// <summary>Places the copies in a row whose middle stands highest.</summary>
    public bool usePyramidSorting;
    public Vector2 pyramidInterval = new(20, 5);

    public int value
    {
        get => mValue;
        set
        {
            if (mValue == value) return;
            mValue = value;
            Enabled = true;
        }
    }

    public void UpdateValue()
    {
        Enabled = false;
        if (root == null) return;
        for (var i = 0; i < Math.Max(root.ChildCount, value); i++)
        {
            if (i < root.ChildCount) root.GetChild(i).Owner.SetActive(i < value);
            else if (Create() == null) break;
        }
        UpdatePyramidSorting();
    }

    public SceneObject? Create()
    {
        if (template == null) return null;
        var copy = template.Copy(root);
        copy.SetActive(true);
        return copy;
    }

    public void UpdatePyramidSorting()
    {
        if (!usePyramidSorting || root == null) return;
        for (var i = 0; i < Math.Min(value, root.ChildCount); i++)
        {
            if (root.GetChild(i) is not Rect rect) continue;
            rect.Pivot = new Vector2(0.5f);
            rect.SetAnchors(rect.Pivot, rect.Pivot);
            var fromMiddle = i - (value - 1) * 0.5f;
            rect.AnchoredPosition = new Vector2(fromMiddle, -MathF.Abs(fromMiddle)) * pyramidInterval;
        }
    }

    protected override void OnCreated() => template.Show(false);

    protected override void OnLateFrame() => UpdateValue();
}
