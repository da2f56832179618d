/*
 * Passes the choice on to the FuryButtonInfo below the controller HUD, which holds the flag, and
 * then shows one of two objects for it.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets the guardian use its skill by itself.</summary>
public partial class AutoGuardianWidget : UIComponent
{
    [Authored] private SceneObject manualGuardianObj = null!;
    [Authored] private SceneObject autoGuardianObj = null!;

    private static FuryButtonInfo? Skill =>
        Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller).Live()?.Owner.GetComponentInChildren<FuryButtonInfo>(true);

    public void OnToggleAutoGuardian() => SetAutoGuardian(Skill is not { UseAutoGuardian: true });

    public void SetAutoGuardian(bool isOn)
    {
        // Without that button neither object changes, so the display does not claim a state that
        // nobody holds.
        if (Skill is not { } skill) return;
        skill.SetAutoGuardian(isOn);
        manualGuardianObj.SetActive(!isOn);
        autoGuardianObj.SetActive(isOn);
    }
}
