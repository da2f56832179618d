/*
 * Adds to the base managers' steps what a town needs: camera and path graph at level start, a
 * controller for the local player and the page at game start, and the characters' components.
 */
using System.Collections;

namespace Game;

/// <summary>Runs a town, where nobody fights.</summary>
public partial class TownManager : BaseGameManager
{
    public override void OnLevelStart(ManagerSetting managerSetting)
    {
        base.OnLevelStart(managerSetting);
        InitializePlayerCamera();
        InitializePathGraph();
    }

    public override IEnumerator OnGameStart()
    {
        yield return base.OnGameStart();
        // Without a local player, no controller is added here.
        if (LocalPlayer is { } player) PlayerController = player.Owner.AddComponent<BasePlayerController>();
        // Set after the base routine, so it overrides what that left.
        IsInBattle = false;
        yield return StartPage();
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<IdleProcess>();
        character.AddQXComponent<QXReturnTownComponent>();
        character.AddQXComponent<QXInteractComponent>();
        character.AddQXComponent<NewAttackProcess>();
    }

    protected override void OnFrame() => UpdatePlayerCameraSettings();
}
