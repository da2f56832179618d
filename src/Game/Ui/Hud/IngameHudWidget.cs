/*
 * Holds what is shown above a character's head and keeps it there. Init ties the plate to a
 * character and leaves it hidden, Follow moves it with the camera's view, and Release frees it for
 * the next character. OnUpdate counts down _showBubbleTime and hides the bubble at its end.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>The plate above one character's head.</summary>
public partial class IngameHudWidget : Component
{
    [Authored] private TextGraphic? characterNameText;
    [Authored] private UISpeechBubbleCtrl? _bubbleCtrl;

    /// <summary>Seconds until the bubble goes.</summary>
    private float _showBubbleTime;

    /// <summary>The character.</summary>
    public new Commander? Owner { get; private set; }

    /// <summary>How far in front of the camera the character stands.</summary>
    public float widgetWorldPosZ { get; private set; }

    /// <summary>Begins anew for a character; it shows once the character is seen.</summary>
    public void Init(Commander owner)
    {
        Owner = owner;
        HideBubble();
        ShowHUD(false);
        UpdateInfo();
    }

    public void Release()
    {
        Owner = null;
        ShowHUD(false);
    }

    /// <summary>
    /// Goes through Transform because Owner here is the character and not the plate's own object.
    /// </summary>
    public void ShowHUD(bool show) => Transform.Owner.SetActive(show);

    public void UpdateInfo()
    {
        if (characterNameText) characterNameText.Text = Markup.Plain(Owner.Live()?.displayName?.Trim() ?? "");
    }

    public void ShowBubble(string context, float bubbleTime)
    {
        // With a time of 0 or less OnUpdate never counts, and the bubble stays until HideBubble.
        _showBubbleTime = bubbleTime;
        if (_bubbleCtrl == null) return;
        _bubbleCtrl.setText(context);
        _bubbleCtrl.Owner.SetActive(true);
    }

    public void HideBubble()
    {
        _showBubbleTime = 0;
        if (_bubbleCtrl) _bubbleCtrl.Owner.SetActive(false);
    }

    public void OnUpdate(float deltaTime)
    {
        if (_showBubbleTime <= 0) return;
        _showBubbleTime -= deltaTime;
        if (_showBubbleTime <= 0) HideBubble();
    }

    /// <summary>Follows the head on the screen.</summary>
    public void Follow(Camera camera)
    {
        if (Owner.Live() is not { } owner || owner.GetActorObject() is not { } body) return;
        // Without a name plate transform the whole difference is null and the height 0, so the
        // plate sits at the character's own position. A transform at 12 over a character at 10
        // gives 2.
        var height = body.NatePlateTransform.Live()?.Position.Y - owner.TF.Position.Y ?? 0;
        var pixel = camera.WorldToScreen(owner.TF.Position + Vector3.UnitY * height);
        widgetWorldPosZ = pixel.Z;
        if (Transform.Parent is Rect page && page.TryToLocal(new Vector2(pixel.X, pixel.Y), null, out var place))
            Transform.LocalPosition = new Vector3(place, 0);
    }
}
