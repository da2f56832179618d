using MultiGame;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// How the player casts: the server is asked first, and its yes starts the skill. Whatever happens to the question, the next skill can
// be asked for afterwards.
public partial class CharacterBattle
{
    /// <summary>Counts the casts, so that a late answer changes nothing of a newer one.</summary>
    private int _castNumber;

    /// <summary>A skill is asked for or held, so no other may begin.</summary>
    public bool skillLock { get; private set; }

    /// <summary>An answer is awaited.</summary>
    public bool skillVerifying { get; private set; }

    /// <summary>What the last answer was.</summary>
    public bool skillVerifySuccess { get; private set; }

    private static BattleNetworkManager? Channel => Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live();

    /// <summary>
    /// Asks for a skill. True once it has begun; one that is held then lasts until <see cref="EndSkill"/>. False when it was refused, when
    /// there was no answer, and at once while another one is asked for or held.
    /// </summary>
    public async Task<bool> BeginSkill(Skill _skill)
    {
        if (skillVerifying || skillLock || _owner == null || _skill.Info._tblPlayerSkill is not { } row || Channel is not { } channel) return false;
        var cast = ++_castNumber;
        (verifyingSkill, skillLock, skillVerifying, skillVerifySuccess) = (_skill, true, true, false);
        var hasBegun = false;
        try
        {
            hasBegun = await AskToBegin(channel, _skill, row) && (!_skill.IsHeldKind || IsHeld(_skill));
        }
        finally
        {
            if (cast == _castNumber) SettleBegin(_skill, hasBegun, _skill.IsHeldKind);
        }
        return hasBegun;
    }

    /// <summary>
    /// The button was let go. A charge is cast as far as it is full, a channel ends; both end here whatever the server says.
    /// </summary>
    /// <param name="_cancel">Nothing is cast any more: the character can no longer act.</param>
    public async Task EndSkill(Skill? _skill, bool _cancel)
    {
        if (_skill?.Info._tblPlayerSkill is not { } row || verifyingSkill is { } held && held.Info.TableIDX != _skill.Info.TableIDX) return;
        if (!_skill.IsHeldKind)
        {
            skillLock = false;
            return;
        }
        var cast = _castNumber;
        skillVerifying = true;
        try
        {
            // What was broken off is over for the server, too.
            if (verifyingSkill is null) return;
            if (row.SkillUseType == eSkillUseType.Channeling) await EndChannel(_skill, row, _cancel);
            else await EndCharge(_skill, row, _cancel);
        }
        finally
        {
            if (cast == _castNumber) Release(_skill);
        }
    }

    /// <summary>Nothing is left to hold: ends a held skill for whoever still holds it.</summary>
    public void LetGo()
    {
        if (_owner == null) return;
        if (_owner.IsMyPlayerCommander()) _owner.PlayerController.Live()?.OnReleaseAllSkillButtons(true);
        if (skillVerifying) return;
        if (verifyingSkill is not null) EndSkill(verifyingSkill, false).LeaveRunning();
        else Release(currentSkill);
    }

    /// <summary>Starts a skill that nothing keeps from starting any more.</summary>
    /// <param name="autoSkill">The automatic fight chose it.</param>
    /// <param name="coolTime">Seconds since the server began to count for skills that are held, seconds to the end of the cool-down for chains.</param>
    public void UseSkill(Skill skill, bool autoSkill = false, float coolTime = 0)
    {
        if (_owner == null || _owner.GetTransformState()) return;
        if (skill.Info._tblPlayerSkill is { } row)
        {
            StopAttack(false);
            _owner.SetActingBool(CharacterAnimatorHash.ForceLooping, false, sendToNetworkImmediately: false, isPassAuth: false);
            switch (row.SkillUseType)
            {
                case eSkillUseType.Charging or eSkillUseType.ChargingStack:
                    var isOwnLink = autoSkill && Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.AutoSkill;
                    _owner.FindQXComponent<ChargingSkillProcess>()?.StartCharging(skill, isOwnLink ? row.SkillLinkCount : -1, coolTime);
                    return;
                case eSkillUseType.Call:
                    _owner.FindQXComponent<ChargingSkillProcess>()?.ChangeNextSkill(skill, coolTime);
                    return;
                case eSkillUseType.Channeling:
                    StartChanneling(skill, coolTime);
                    break;
            }
        }
        ActionSkill(skill);
    }

    /// <summary>Lets the character carry the skill out, and ends what it stood still for.</summary>
    public void ActionSkill(Skill skill)
    {
        if (_owner == null) return;
        if (_owner.IsOnState(QXComponent.InteractState)) _owner.FindQXComponentInStack<QXInteractComponent>()?.Interrupt();
        _owner.FindQXComponent<SkillProcess>()?.UseSkill(skill);
    }

    public void StopSkill(Skill? skill) => _owner.Live()?.FindQXComponent<SkillProcess>()?.StopSkill(skill);

    private bool IsHeld(Skill skill) => IsChargingState || skill.IsChanneling;

    private Task<bool> AskToBegin(BattleNetworkManager channel, Skill skill, SkillRow row) => row.SkillUseType switch
    {
        eSkillUseType.Call => channel.SendPlayerUseCallSkill(_owner!, skill, skill.GetNextSkillID(), row.PlayerSkillFamilyID, (byte)row.SkillLinkCount),
        eSkillUseType.Charging or eSkillUseType.ChargingStack => channel.SendPlayerBeginChargingSkill(_owner!, skill, row.PlayerSkillFamilyID),
        eSkillUseType.Channeling => channel.SendPlayerBeginChannelingSkill(_owner!, skill, row.PlayerSkillFamilyID),
        _ => channel.SendPlayerUseDevelopSkill(_owner!, skill, row.PlayerSkillFamilyID),
    };

    private void SettleBegin(Skill skill, bool hasBegun, bool isHeldKind)
    {
        (skillVerifySuccess, skillVerifying) = (hasBegun, false);
        if (!isHeldKind) Unlock();
        else if (!hasBegun) Release(skill);
    }

    /// <summary>Ends whatever is held, and lets the next skill begin.</summary>
    private void Release(Skill? skill)
    {
        CancelCharging(true);
        if (skill is not null) StopChanneling(skill);
        Unlock();
    }

    private void Unlock()
    {
        verifyingSkill = null;
        (skillLock, skillVerifying) = (false, false);
    }

    private void TeachToHold(int lesson)
    {
        if (InPlay.Of<Taught>().Times++ < Taught.Enough) TellPlayer(lesson);
    }

    private async Task EndCharge(Skill skill, SkillRow row, bool cancel)
    {
        if (cancel || _owner.Live() is not { } owner) return;
        if (owner.FindQXComponent<ChargingSkillProcess>() is { ChargingIdx: > 0 })
        {
            if (Channel is { } channel) skillVerifySuccess = await channel.SendPlayerEndChargingSkill(owner, skill, row.PlayerSkillFamilyID);
        }
        // Without a charge that was granted, something else has ended it.
        else if ((IsChargingState || !skillVerifySuccess) && owner.IsMyPlayerCommander()) TeachToHold(TooBrief);
    }

    /// <summary>How often one was told that a button has to be held. Who knows it, and lets go all the same, has his reasons.</summary>
    private sealed class Taught
    {
        public const int Enough = 3;
        public int Times;
    }

    /// <summary>A channel that has hardly begun ends without the server.</summary>
    private async Task EndChannel(Skill skill, SkillRow row, bool cancel)
    {
        var isKnown = skill.ChannelingReadyTime <= 0;
        // Nothing else tells who only taps the button that there is more to come.
        if (!cancel && skill.RemainChannelingCount * 3 > skill.MaxChannelingCount * 2) TeachToHold(GoesOn);
        if (cancel) StopChanneling(skill);
        if (isKnown && _owner && Channel is { } channel) skillVerifySuccess = await channel.SendPlayerEndChannelingSkill(_owner, skill, row.PlayerSkillFamilyID);
    }
}
