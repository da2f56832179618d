/*
 * Opens the game's map window and portal popups for chosen zones. All of these exhibits go through
 * Arrival.Build first, because the windows need a running game with its UI manager and tables.
 * Open returns the map it has filled, so an exhibit can go on to press its buttons or toggles;
 * Offer only opens the popup for a zone.
 */
using Engine;
using Game;
using Shared;

namespace Gallery.Places;

[Exhibit("map-town", "The map of the other half of the town")]
internal static class TownMap
{
    /// <summary>
    /// Arrival puts the player in zone 1001, so this is a map of a zone where the player is not.
    /// </summary>
    public static void Build(Stage stage) => Maps.Open(stage, eWorldType.Town, 1002, UIExpandMap.NpcTab);
}

[Exhibit("map-field", "The map of a field, with its monsters and what one of them leaves")]
internal static class FieldMap
{
    public static void Build(Stage stage)
    {
        var map = Maps.Open(stage, eWorldType.HuntingField, 1101, UIExpandMap.MonsterTab);
        // Each button is looked up in its own pass, after the one before was pressed, so the
        // second may be one that the first press brings up. A name that is not found throws.
        foreach (var button in (string[])["BtnPosition", "BtnObtainItems"])
            map.Owner.GetComponentsInChildren<Engine.UI.Button>().Find(shown => shown.Name == button)!.OnClick.Invoke();
    }
}

[Exhibit("map-hours", "The map of a zone that is open only at times")]
internal static class HoursMap
{
    /// <summary>
    /// Switches on the first toggle below the hours part, so that part must already be in the
    /// window when Open returns.
    /// </summary>
    public static void Build(Stage stage) =>
        Maps.Open(stage, eWorldType.HuntingField, 1103, UIExpandMap.PortalTab).GetComponentInChildren<ExpandMapHours>()!
            .GetComponentInChildren<Engine.UI.Toggle>()!.IsOn = true;
}

[Exhibit("map-dungeon", "The map of a dungeon, with its boss and all that it may bring")]
internal static class DungeonMap
{
    /// <summary>
    /// The only exhibit here that passes a level; the others leave it at -1.
    /// </summary>
    public static void Build(Stage stage) => Maps.Open(stage, eWorldType.Dungeon, zone: 205, tab: 0, level: 1);
}

[Exhibit("portal", "The offer of a portal, which waits a while for an answer")]
internal static class PortalOffer
{
    public static void Build(Stage stage) => Maps.Offer(stage, 1002);
}

[Exhibit("portal-ticket", "The offer of a zone that takes a ticket")]
internal static class TicketOffer
{
    public static void Build(Stage stage) => Maps.Offer(stage, 1103);
}

[Exhibit("portal-pay", "Other ways to pay for a portal")]
internal static class PortalPrices
{
    public static void Build(Stage stage)
    {
        Arrival.Build(stage);
        // Opened directly, without going through the offer that PortalOffer shows for the same
        // zone.
        Global.UIManager.OpenUI<UINotEnoughPortalMsgPopup>(false)!.Init(1002, null);
    }
}

internal static class Maps
{
    public static UIExpandMap Open(Stage stage, eWorldType world, int zone, int tab, int level = -1)
    {
        Arrival.Build(stage);
        var map = Global.UIManager.OpenUI<UIExpandMap>(false)!;
        // The zone is set before the list is filled, since the list belongs to the map chosen
        // here.
        map.SetMapInfo(world, zone, level, openFromMinimap: false);
        map.InitializeObjectList(tab);
        return map;
    }

    public static void Offer(Stage stage, int zone)
    {
        Arrival.Build(stage);
        Global.UIManager.OpenUI<UIUsePortalMsgPopup>(false)!.Init(zone, null);
    }
}
