using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Marks on a map where a quest has something to do.</summary>
public sealed partial class UIMinimapArea : UIComponent
{
    [Authored] private SceneObject goArea = null!;

    public int questID { get; private set; }

    /// <summary>Called when the marker is destroyed.</summary>
    public Action? OnRemove { get; set; }

    public void Init(int questID)
    {
        this.questID = questID;
        SetPosition(Vector2.Zero, false);
    }

    public void SetPosition(Vector2 anchoredPos, bool isActive)
    {
        Rect.AnchoredPosition = anchoredPos;
        Active(isActive);
    }

    public void Active(bool isActive) => goArea.Show(isActive);

    protected override void OnDestroyed() => OnRemove?.Invoke();
}
