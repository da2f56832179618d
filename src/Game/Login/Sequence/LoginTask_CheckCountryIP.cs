/*
 * Runs the region check of the login manager as a routine and sets the step to Succeeded
 * afterwards, whatever the check found.
 */
using System.Collections;

namespace Game;

/// <summary>Waits until the player's country is known.</summary>
public sealed class LoginTask_CheckCountryIP : LoginTask
{
    public override LoginSequence sequence => LoginSequence.CheckCountryIP;

    public override void Run()
    {
        base.Run();
        Global.StartRoutine(Check());
    }

    private IEnumerator Check()
    {
        yield return Global.LoginManager.CheckRegionInfo();
        status = LoginTaskStatus.Succeeded;
    }
}
