using System.Numerics;

namespace Game;

// How the picture scrolls and turns under the own character.
public sealed partial class UIMinimap
{
    /// <summary>Lets the picture turn with the camera, or keeps north at the top.</summary>
    public void SetMinimapRotation(bool value_)
    {
        _minimapRotation = value_;
        if (value_) return;
        _BGTransform.Pivot = _BGOriginalPivot;
        Turn(Quaternion.Identity);
    }

    /// <summary>Turns what points up on a map to a direction of the world.</summary>
    internal static Quaternion Heading(Vector3 direction) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-direction.X, direction.Z));

    /// <summary>Leaves alone what is turned so already, since any change has the whole page drawn anew.</summary>
    internal static void Turn(Transform part, Quaternion rotation)
    {
        if (part.LocalRotation != rotation) part.LocalRotation = rotation;
    }

    protected override void OnLateFrame()
    {
        if (_isOutdated)
        {
            InitializeFromCurrentMap();
            SetSelected(_selected.Live());
        }
        if (!_isLive || OwnPlayer.Current is not { } player) return;
        var place = CalcWorldToUIPos(player.GetPosition());
        if (_minimapRotation) TurnAround(place);
        else if (!_entireMapView) ScrollTo(place);
    }

    /// <summary>The place comes as near to the window's middle as the picture's edges allow.</summary>
    private void ScrollTo(Vector2 place)
    {
        var room = Vector2.Max(BGSizeDelta - (_maskTransform.Live()?.Size ?? Vector2.Zero), Vector2.Zero) / 2;
        var offCentre = place + Vector2.Clamp(-place, -room, room);
        if (_reach > 0 && offCentre.Length() > _reach) offCentre = Vector2.Normalize(offCentre) * _reach;
        _BGTransform.AnchoredPosition = offCentre - place;
    }

    private void TurnAround(Vector2 place)
    {
        _BGTransform.Pivot = place / BGSizeDelta + _BGOriginalPivot;
        _BGTransform.AnchoredPosition = Vector2.Zero;
        if (Level.Instance.BaseGameMgr.Live()?.CameraMan is { } camera) Turn(Heading(camera.Transform.Forward));
    }

    /// <summary>Brings a heading to the top. Icons stay upright; those that point somewhere turn with the picture.</summary>
    private void Turn(Quaternion heading)
    {
        Turn(_BGTransform, Quaternion.Inverse(heading));
        foreach (var layer in _iconParents)
            foreach (var child in layer.Children)
                if (child.GetComponent<UIMinimapIcon>() is { UpdateDirection: false }) Turn(child, heading);
    }
}
