using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Finds the ground under a tap on a zone's map.</summary>
public sealed partial class ExpandMapTouchControl : Component, IPointerDown, IPointerUp
{
    /// <summary>Higher than all ground.</summary>
    private const float RayHeight = 1000;

    private UIExpandMap? expandMap;

    public void Init(UIExpandMap map) => expandMap = map;

    /// <summary>Only who takes the press hears of the release.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (expandMap == null || expandMap.Minimap is not { MinimapSetting: { } area, BGTransform: var picture }
            || !picture.TryToLocal(pointer.Position, pointer.PressCamera, out var point) || !picture.Contains(point)
            || expandMap.OnMapTouchCheckChaseInfo(pointer.Position)) return;
        var above = area.ToWorld(point, picture.Size) with { Y = RayHeight };
        expandMap.OnMapTouch(Physics.Raycast(above, -Vector3.UnitY, 2 * RayHeight, Commander.GroundLayerMask, out var hit) ? hit.Point : null);
    }
}
