/*
 * Runs a channel, which strikes repeatedly while its button is held. StartChanneling plays the
 * motion and raises the flags, Update calls UpdateChannel while the channel lasts, and EndChannel
 * closes it, either through StopChanneling or when the process is left. The charges are spent in
 * Skill.ActivateSkill.
 */
namespace Game;

public sealed partial class SkillProcess
{
    private const float ReadySeconds = 0.4f;

    /// <summary>The buttons were let go for the player, since no charge is left.</summary>
    private bool _isReleased;

    /// <param name="gapTime">Seconds since the server began to count.</param>
    public void StartChanneling(Skill skill, float gapTime)
    {
        Movement!.LockMovement = true;
        BeginMotion(skill);
        skill.IsChanneling = true;
        // A gap of 0.1 leaves 0.3 seconds; one above 0.4 gives a negative time, which counts as
        // over.
        skill.ChannelingReadyTime = ReadySeconds - gapTime;
        skill.ChannelingRecoveryTime = 0;
        if (skill.RemainChannelingCount < 1) skill.RemainChannelingCount = skill.MaxChannelingCount;
        _isReleased = false;
        ShowChanneling(true);
    }

    public void StopChanneling(Skill skill)
    {
        if (skill.IsChanneling)
        {
            EndChannel(skill);
            ExitProcess();
        }
        Battle!.RefreshMovementLock();
    }

    private void EndChannel(Skill? skill)
    {
        if (skill is { IsChanneling: true })
        {
            skill.IsChanneling = false;
            skill.ChannelingReadyTime = 0;
            skill.ChannelingRecoveryTime = skill.RemainChannelingCount > 0 ? Skill.ChannelingRecoveryStep : 0;
        }
        // When OnExitProcess calls again after StopChanneling, both flags are already down and
        // nothing more is sent.
        if (Battle!.IsChanneling) ShowChanneling(false);
    }

    private void UpdateChannel(Skill channel)
    {
        if (Owner!.IsMyPlayerCommander()) Owner.PlayerController.Live()?.FindNextTarget();
        if (Owner.TargetCharacter is not null) Battle!.UpdateAttackDirection();
        if (channel.RemainChannelingCount > 0 || _isReleased) return;
        // UpdateChannel runs again in later updates with no charge left; the flag keeps LetGo to
        // one call per channel.
        _isReleased = true;
        Battle!.LetGo();
    }

    private void ShowChanneling(bool isOn)
    {
        SetAnimatorBool(CharacterAnimatorHash.Channeling, isOn, sendToNetworkImmediately: true, isPassAuth: false);
        Battle!.IsChanneling = isOn;
    }
}
