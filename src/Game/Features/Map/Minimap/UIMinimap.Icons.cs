using System.Numerics;
using Engine.UI;

namespace Game;

// Making, finding and marking icons.
public sealed partial class UIMinimap
{
    /// <summary>From the bottom to the top.</summary>
    private static readonly IconType[] s_iconOrder =
    [
        IconType.OurTeamSpawnPos, IconType.EnemyTeamSpawnPos, IconType.Prop, IconType.NPC, IconType.Monster, IconType.OurGuildElite,
        IconType.EnemyGuildElite, IconType.OurGuildMineWarPlayer, IconType.EnemyGuildMineWarPlayer, IconType.NeutralPC, IconType.OtherPC,
        IconType.PartyPC, IconType.GuardianRunner, IconType.PC, IconType.AirPlane,
    ];

    /// <summary>The icons of a type as they are now, from the bottom to the top.</summary>
    public List<UIMinimapIcon> IconsOf(IconType type) => _iconParents[(int)type].Owner.GetComponentsInChildren<UIMinimapIcon>(includeInactive: true);

    /// <summary>An icon that follows an object of the world; none when this map does not show its type.</summary>
    public UIMinimapIcon? CreateNewIconObject(
        Transform worldTransform, IconType iconType, string objectName, string spriteName = "", int targetZoneId = -1, eWorldType worldType = eWorldType.NONE)
    {
        if (iconType == IconType.OtherPC && !_showOtherPC || InfoOf(iconType) is not { _showIcon: true } || NewIcon(iconType) is not { } icon) return null;
        icon.Initialize(iconType, this, worldTransform, spriteName, objectName, targetZoneId, worldType);
        return icon.Live();
    }

    /// <summary>An icon at a fixed place; none when this map has no template for its type.</summary>
    public UIMinimapIcon? CreateNewIconObject(
        Vector3 worldPosition, IconType iconType, string objectName, string spriteName = "", int targetZoneId = -1, eWorldType worldType = eWorldType.NONE)
    {
        var icon = NewIcon(iconType);
        if (icon) icon.Initialize(iconType, this, worldPosition, spriteName, objectName, targetZoneId, worldType);
        return icon;
    }

    public void ClearAllIcons()
    {
        foreach (var icon in AllIcons()) DestroyNow(icon.Owner);
        foreach (var area in _questAreaList.ToArray()) DestroyNow(area.Owner);
    }

    /// <summary>Marks one character and lifts it above its like; none takes the mark away.</summary>
    public void SetSelected(Commander? commander)
    {
        _selected = commander;
        foreach (var icon in AllIcons())
        {
            var isChosen = commander != null && icon.OwnerCommander == commander;
            icon.SetSelected(isChosen);
            if (isChosen) icon.Transform.SetAsLastSibling();
        }
    }

    public void SetColor(Commander? commander, Color color) => FindIcon(commander)?.SetColor(color);

    /// <summary>Lets the character walk to the portal or prop under a point of the screen; false when there is none.</summary>
    public bool OnMapTouchCheckChaseIcon(Vector2 screenPosition_)
    {
        var camera = GetComponentInParent<Canvas>()?.Root.Camera;
        if (IconsOf(IconType.Prop).Find(icon => icon.Rect.ContainsScreenPoint(screenPosition_, camera)) is not { } touched) return false;
        touched.Move(_zoneId);
        return true;
    }

    private List<UIMinimapIcon> AllIcons() => _BGTransform.Owner.GetComponentsInChildren<UIMinimapIcon>(includeInactive: true);

    private UIMinimapIcon? FindIcon(Commander? commander) => commander == null ? null : AllIcons().Find(icon => icon.OwnerCommander == commander);

    private IconInfo? InfoOf(IconType type) => _iconInfos.Find(info => info._type == type);

    private UIMinimapIcon? NewIcon(IconType type) => InfoOf(type)?._iconPrefab.Live()?.Copy(_iconParents[(int)type]);
}
