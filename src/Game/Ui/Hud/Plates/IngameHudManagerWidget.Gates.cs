/*
 * Builds a plate for each portal that loads a scene, keeps those whose Init succeeds, and places
 * them each late frame. NameGates destroys the old plates before making new ones, so it can run
 * again when a story begins or ends.
 */
namespace Game;

// Over each gate stands where it leads.
public sealed partial class IngameHudManagerWidget
{
    [Authored] private GatePlate _gatePlate = null!;

    private readonly List<GatePlate> _gates = [];
    private float _gateReach;

    private void NameGates()
    {
        _gateReach = eConstValue.NAME_PLATE_VIEW_DISTANCE.GetConstFloatValue();
        foreach (var gate in _gates) DestroyNow(gate.Live()?.Owner);
        _gates.Clear();
        var ingame = Global.GameManager.IngameSetting;
        // A story takes everything away that stands there.
        if (ingame.IsStoryMode) return;
        foreach (var portal in Global.DataManager.LevelDesignData.GetPortalList(ingame.WorldType, ingame.IngameID, ingame.IngameLevelType))
        {
            if (portal._operateLoadScene is not { } way) continue;
            var plate = _gatePlate.Copy(Transform);
            if (plate.Init(portal._spawner, way)) _gates.Add(plate);
            else DestroyNow(plate.Owner);
        }
    }

    private void PlaceGates(in PlateScreen screen)
    {
        // OnLateFrame has already returned if there is no own player.
        var viewer = OwnPlayer.Current!.GetPosition();
        // Follow must come first: it sets the Area that the two tests read. Unseen gates skip
        // them.
        foreach (var gate in _gates)
            if (gate.Follow(screen, viewer, _gateReach) && (IsCovered(gate.Area) || IsAmongPlates(gate.Area))) gate.GiveWay();
    }

    private bool IsAmongPlates(in PlateArea area)
    {
        foreach (var plate in widgetList)
            if (plate.ActiveAndEnabled && plate.Takes(area)) return true;
        return false;
    }
}
