using GamePlay = Game.EnvironmentSettingManager.GamePlay;

namespace Game;

// What of a player is shown: all, some of it by the options, or nothing by command.
public partial class Player
{
    /// <summary>Also in the guardian's body.</summary>
    public override void VisibleSkin(bool enable)
    {
        base.VisibleSkin(enable);
        TransformActor.Live()?.VisibleSkin(enable);
    }

    public void SetForceHide(bool enable)
    {
        _forceHide = enable;
        UpdateForceHide();
    }

    /// <summary>Whether the movements of the player's bodies may start effects.</summary>
    public void SetCreateAnimationEvnetObjectEnable(bool isEnable)
    {
        if (_actorObject.Live()?._animationModule.Live() is { } animation) animation.CreateEventObjectEnable = isEnable;
        if (TransformActor.Live()?._animationModule.Live() is { } transformed) transformed.CreateEventObjectEnable = isEnable;
    }

    /// <summary>Follows the options of play.</summary>
    public void OnChangeEnvironmentSetting(object[] args)
    {
        if (!IsMyPlayerCommander()) SetCreateAnimationEvnetObjectEnable(IsOn(GamePlay.OtherUserEffect));
        if (IsShowGuardian()) CallGuardian();
        else ReleaseGuardian();
    }

    /// <summary>Hides the player, or shows what a command had hidden.</summary>
    private void UpdateForceHide()
    {
        Part?.HideForce(_forceHide);
        if (_forceHide) ReleaseGuardian();
        else CallGuardian();
        if (CommanderController) CommanderController.ForceIgnoreCollide = _forceHide;
        SetCreateAnimationEvnetObjectEnable(!_forceHide);
        Movement.ShowSprintEffect = !_forceHide;
        Battle.ShowBuffEffect = !_forceHide;
        foreach (var (_, buff) in Battle.BuffList)
        {
            if (_forceHide) buff.DestroySustainEffects();
            else buff.CreateBuffSustainEffects();
        }
    }

    private static bool IsOn(GamePlay option) => Global.EnvironmentSettingManager.GetGamePlay(option) == 1;
}
