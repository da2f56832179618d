/*
 * Keeps a frame on the character the player aims at. A PlayerTargetChange event leads through
 * HandleEvent to Frame, which reads the bracket settings from the target's table row and turns the
 * widget on or off. While it is on, OnLateFrame moves and scales it through Place, using the
 * offsets Frame stored. Visibility of the target switches only the child parts, while a lost
 * target or camera switches off the widget itself.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Frames whom the player aims at, nearer ones larger, and has its plate tell its name.</summary>
[StepOrder(200)]
public partial class TargetEnemyWidget : UIHUD
{
    /// <summary>Metres from the camera between which the size changes.</summary>
    private const float Nearest = 2;
    private const float Farthest = 30;

    /// <summary>At this distance the frame is as large as it was drawn.</summary>
    private const float TrueDistance = 10;

    private bool _useTargetWidget;
    private float _offsetScale = 1;
    private Vector3 _offsetPos;
    private bool _targetCharacterIsVisible = true;

    public Commander? TargetCharacter { get; private set; }

    /// <summary>It waits for a target.</summary>
    public override void InitializeHUD()
    {
        base.InitializeHUD();
        HandleEvent([]);
    }

    /// <summary>The own character aims at somebody else.</summary>
    public void HandleEvent(object[] evt)
    {
        if (OwnPlayer.Current is not { } player)
        {
            TargetCharacter = null;
            SetActive(false);
            return;
        }
        // The former target's name must go before the property is overwritten, as afterwards
        // nothing here refers to that character.
        if (TargetCharacter) TargetCharacter.ShowDisplayName(false);
        TargetCharacter = player.TargetCharacter;
        if (TargetCharacter) Frame(TargetCharacter);
        else SetActive(false);
    }

    protected override void OnCreated() => Global.EventTriggerManager.AddListener(HandleEvent, QXEventTriggerType.PlayerTargetChange);

    protected override void OnLateFrame()
    {
        if (TargetCharacter.Live() is not { Battle.AimTransform: { } aim } target || Camera.Main.Live() is not { } camera)
        {
            // Only Frame turns the widget on again, so it stays off until a target change brings a
            // usable row.
            SetActive(false);
            return;
        }
        var isVisible = target.GetActorObject() is { IsVisible: true };
        if (isVisible != _targetCharacterIsVisible) ShowParts(isVisible);
        if (isVisible) Place(target, aim, camera);
    }

    protected override void OnDestroyed() => Global.EventTriggerManager?.DetachListener(HandleEvent, QXEventTriggerType.PlayerTargetChange);

    private void Frame(Commander target)
    {
        target.ShowDisplayName(true);
        ShowParts(target.GetActorObject() is { IsVisible: true });
        var row = target._peerInfo is { } peer ? Utility.GetCommanderPath(peer.type, peer.tblID) : null;
        // Without a row, or with one that wants no bracket, the frame stays off, yet the name
        // shown above remains.
        _useTargetWidget = row is { TargetBracketUse: true };
        if (row is not null)
        {
            _offsetScale = row.TargetBracketOffsetRatio;
            _offsetPos = new Vector3(row.TargetBracketOffsetX, row.TargetBracketOffsetY, row.TargetBracketOffsetZ);
        }
        SetActive(_useTargetWidget);
    }

    private void ShowParts(bool isVisible)
    {
        _targetCharacterIsVisible = isVisible;
        // Switching the children instead of the owner leaves this component active, so OnLateFrame
        // can notice when the target is visible again.
        foreach (var part in Transform.Children) part.Owner.SetActive(isVisible);
    }

    private void Place(Commander target, Transform aim, Camera camera)
    {
        // The row's offset turns with the target and so keeps to the same side of it; the aim
        // point's height grows with the target's scale.
        var place = target.TF.Position + Vector3.Transform(_offsetPos, target.TF.WorldRotation) + Vector3.UnitY * (aim.LocalPosition.Y * target.ScaleFactor);
        var screen = new PlateScreen(camera, (Rect)Transform.Parent!);
        var pixel = screen.PixelOf(place);
        var distance = Math.Clamp(Vector3.Distance(camera.Transform.Position, place), Nearest, Farthest);
        Transform.LocalPosition = new Vector3(screen.ToPage(new Vector2(pixel.X, pixel.Y)), 0);
        // With an offset ratio of 1, the scale is 1 at 10 metres, 5 at 2 metres or nearer and a
        // third from 30 metres on. A point behind the camera gets 0, which hides the frame.
        Transform.LocalScale = new Vector3(pixel.Z > 0 ? _offsetScale * TrueDistance / distance : 0);
    }
}
