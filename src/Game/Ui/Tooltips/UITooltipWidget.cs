using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Explains in words what the player points at. The box is as wide as its text, as long as there is room beside the point.</summary>
public sealed partial class UITooltipWidget : UIWidget
{
    public RichText toolTipTitle = null!;
    public RichText toolTipDesc = null!;
    public VerticalLayout toolTipLayout = null!;
    public Rect toolTipTransform = null!;

    private Action<UITooltipWidget>? updateCallback;

    private float PaddingWidth => toolTipLayout ? toolTipLayout.Padding.Left + toolTipLayout.Padding.Right : 0;

    /// <param name="pos">The point that is explained, in the interface's world.</param>
    /// <param name="onUpdate">Called now and each frame.</param>
    public void SetToolTip(Vector3 pos, string title, string desc, float autoCloseTime, Action<UITooltipWidget>? onUpdate)
    {
        Owner.SetActive(true);
        UpdateTooltipText(title, desc, pos);
        GetComponent<ToolTipComponent>()?.ShowToolTip(pos, OnClose, autoCloseTime);
        updateCallback = onUpdate;
        updateCallback?.Invoke(this);
    }

    public void UpdateTooltipText(string? title, string desc, Vector3 pos)
    {
        var hasTitle = !string.IsNullOrEmpty(title);
        var width = 0f;
        if (toolTipTitle)
        {
            toolTipTitle.Owner.SetActive(hasTitle);
            toolTipTitle.Text = title ?? "";
            if (hasTitle) width = toolTipTitle.PreferredWidth;
        }
        if (toolTipDesc == null) return;
        toolTipDesc.Text = desc;
        width = MathF.Min(MathF.Max(width, toolTipDesc.PreferredWidth), RoomBeside(pos));

        toolTipTitle.Rect.SetWidth(width);
        toolTipDesc.Rect.SetWidth(width);
        toolTipTransform.SetSize(new Vector2(width + PaddingWidth, toolTipDesc.Rect.Height));
    }

    public void OnClose() => OnClose(true);

    public override void OnUpdate(float deltaTime) => updateCallback?.Invoke(this);

    /// <summary>The way from the point to the farther edge of the screen, as far as text may fill it.</summary>
    private float RoomBeside(Vector3 pos) => Global.UIManager.GetUICamera() is { } camera
        ? RoomBeside(Rect.ToScreen(pos, camera).X, Screen.Width, Global.UIManager.CanvasWidth, PaddingWidth)
        : float.MaxValue;

    internal static float RoomBeside(float x, int screenWidth, float canvasWidth, float padding) =>
        (x <= screenWidth / 2 ? screenWidth - x : x) * (canvasWidth / screenWidth) - padding;
}
