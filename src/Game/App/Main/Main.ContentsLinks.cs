using System.Collections;
using DB;
using TBL.ContentsTable;
using TBL.WorldMap;

namespace Game;

public sealed partial class Main
{
    /// <summary>Takes the player to a part of the game: opens its screen, or walks to its place in the world.</summary>
    /// <param name="argument_">For the screen that opens in the end, and forgotten if it may not: the next one would take it for its own.</param>
    public void ContentsLink(int contentsTableId_, int argument_)
    {
        if (!Contents.Map_.TryGetValue(contentsTableId_, out var contents)) return;
        if (contents.ContentsLinkZoneID.Length == 0 || contents.ContentsLinkSpecialNodeID.Length == 0)
        {
            Global.UIManager.contentsLinkArgument = argument_;
            if (!OpenContentsAction(contentsTableId_)) Global.UIManager.ResetContentsLinkArgument();
        }
        else if (!Ingame.World.IsZone)
        {
            Global.UIManager.OpenMsgPopup(9000090);
        }
        else if (FindNearestPlace(contents) is { } place)
        {
            GoTo(place.Zone, place.Node, contentsTableId_, argument_);
        }
        else
        {
            Global.UIManager.OpenMsgPopup(9000110);
        }
    }

    /// <summary>Opens a content's screen at the end of the frame; false when the player may not see it yet.</summary>
    public bool OpenContentsAction(int contentsTableId_)
    {
        if (!Contents.Map_.TryGetValue(contentsTableId_, out var contents)) return false;
        var gate = contents.UISubClassName.Length > 0 ? contents.UISubClassName : contents.UIMainClassName;
        if (!Global.UIManager.CheckContents(gate)) return false;
        StartRoutine(OpenContents(contents));
        return true;
    }

    public IEnumerator OpenContents(Contents? tblContents)
    {
        yield return Wait.EndOfFrame;
        if (tblContents is null || Classes.Find(tblContents.UIMainClassName) is not { } screen) yield break;
        if (screen.Name == "UIRaidMatchModeScene" && Ingame.TblGameMode is { UsableRaidMenu: false })
        {
            Global.UIManager.ResetContentsLinkArgument();
            Global.UIManager.OpenMsgPopup(4400050);
        }
        else if (!screen.IsSubclassOf(typeof(UIScene)))
        {
            // This page can show anybody, and has to be told whom.
            if (Global.UIManager.OpenUI(screen.Name, false) is UIInventoryCharPage page) page.SetCharacterData(null);
        }
        else if (Global.UIManager.OpenUIScene(screen.Name, true, null).Live() is UIScene scene)
        {
            scene.SetTab(tblContents.SelectTabIndex);
            scene.SetDivisionDataSheet(tblContents.DivisionDataSheet);
        }
    }

    /// <summary>The open place with the shortest way; of equal ones the first.</summary>
    private static (Zone Zone, int Node)? FindNearestPlace(Contents contents)
    {
        if (OwnPlayer.Current is not { } player) return null;
        (Zone, int)? nearest = null;
        var shortest = float.MaxValue;
        foreach (var (zoneId, node) in contents.ContentsLinkZoneID.Zip(contents.ContentsLinkSpecialNodeID))
        {
            if (!Zone.Map_.TryGetValue(zoneId, out var zone) || !SharedProcess.IsOpenZone(RecordHost.Player, zoneId)
                || !Global.PathFinder.GetSpecialNodePosition(node, out _, out var position)
                || !Global.PathFinder.CalculatePathLength(player.Transform.Position, position, zoneId, out var length)
                || length >= shortest) continue;
            shortest = length;
            nearest = (zone, node);
        }
        return nearest;
    }

    private static void GoTo(Zone zone, int node, int contentsId, int argument)
    {
        ZoneTravel.SetOut(zone.ZoneID, Walk, _ => Walk());

        void Walk()
        {
            Global.UIManager.contentsLinkArgument = argument;
            Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Contents, node, contentsId);
            Global.UIManager.CloseAllUI(false);
        }
    }
}
