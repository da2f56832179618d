/*
 * Keeps the guardian's number, level and passive levels, the creature that walks beside the
 * player, and the buff and change of body that its skill brings. InitGuardian runs on arrival and
 * may resume a running skill, UpdateGuardian handles later changes, and GuardianUseActiveSkill
 * starts a skill in both the resumed and the fresh case. The creature is brought only where
 * IsShowGuardian allows it, so the kept numbers can name a guardian that is not to be seen. The
 * controls are told only for the own character.
 */
using MultiGame;
using TBL.Guardian;
using TBL.PathInfoTable;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

// The guardian at the player's side and its active skill.
public partial class Player
{
    /// <summary>A skill that ends sooner is not begun any more.</summary>
    private const float ShortestSecondsOfSkill = 2;

    /// <summary>Takes over the guardian as the player arrives, with the skill that may still be running.</summary>
    public void InitGuardian(GuardianInfo guardianInfo, GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList)
    {
        // Comes first, because the comparison below and CallGuardian read the fields it fills.
        KeepGuardian(guardianInfo);
        _lastGuardianID = lastInfo.GuardianID;
        if (IsMyPlayerCommander()) Controls?.InitGuardian(this, lastInfo, cooltimeList);
        // Only the guardian now equipped can resume: with 5 equipped and 7 last active nothing is
        // resumed, nor with 0 for both. This comes before CallGuardian, which brings nobody while
        // the player is transformed.
        if (_guardianID >= 1 && _guardianID == _lastGuardianID) ResumeSkill(lastInfo, cooltimeList);
        if (IsShowGuardian()) CallGuardian();
    }

    /// <summary>The player's guardian uses its active skill: strength for a while, often in another body.</summary>
    public void GuardianUseActiveSkill(int id, DateTime endCoolTime, DateTime endDuration, bool useAttack)
    {
        // A dead player or an unknown guardian ends it here, so the controls are not updated
        // either.
        if (Battle.HealthPoint <= 0 || !GuardianRow.Map_.TryGetValue(id, out var row)) return;
        var duration = SecondsUntil(endDuration);
        // With 1.5 seconds left there is neither a new body nor a buff, yet the controls below
        // still receive the cool time.
        if (duration > ShortestSecondsOfSkill)
        {
            if (row.GuardianTransformID > 0)
            {
                ReleaseGuardian();
                GuardianBeginTransform(row.GuardianTransformID, useAttack);
            }
            // The old buff must go first: AddGuardianBuff overwrites GuardianBuff, and after that
            // the old one could not be found for removal.
            RemoveGuardianBuff();
            AddGuardianBuff(id, endDuration);
        }
        if (IsMyPlayerCommander()) Controls?.UpdateGuardianTransform(characterClass, characterPosture, id, SecondsUntil(endCoolTime), duration);
    }

    /// <summary>The server changed something about the guardian.</summary>
    public void UpdateGuardian(eGuardianNetPlayerChangeType changeType, GuardianInfo info, GuardianLastActiveInfo lastInfo)
    {
        switch (changeType)
        {
            case eGuardianNetPlayerChangeType.GuardianChange:
                ChangeGuardian(info.GuardianID, info.Level, info.PassiveLevel);
                break;
            case eGuardianNetPlayerChangeType.Enchant or eGuardianNetPlayerChangeType.LevelUP:
                ChangeGuardianStat(info.Level, info.PassiveLevel);
                break;
            case eGuardianNetPlayerChangeType.EndActive or eGuardianNetPlayerChangeType.Death:
                DeactiveTransform();
                ChangeGuardian(info.GuardianID, info.Level, info.PassiveLevel);
                break;
        }
        if (IsMyPlayerCommander()) Controls?.InitGuardian(this, lastInfo, NetInfo?.GuardianCoolTimeInfoList);
        // Must precede KeepGuardian, which overwrites _guardianID: when 5 gives way to 7, the last
        // is 5 and the current becomes 7. Until then the fields hold the old guardian, which is
        // why the calls above are handed the values from info.
        _lastGuardianID = _guardianID;
        KeepGuardian(info);
    }

    /// <summary>
    /// Overwrites Guardian without releasing it, so callers first release the old one or make sure
    /// that there is none.
    /// </summary>
    public void CreateGuardian(ActorObject owner, eCharacterClassType classType, int id, int level, byte[] enchantLevels)
    {
        Guardian = GuardianCreateHelper.CreateGuardian(owner, classType, id, level, enchantLevels, eObjectLayer.Guardian);
        // Other players' guardians are silent.
        if (!IsMyPlayerCommander() && Guardian.Live()?.actorAnim.Live() is { } events) events.checkSoundEvent = null;
    }

    public void ReleaseGuardian()
    {
        if (Guardian) Guardian.Release(false);
        Guardian = null;
    }

    public void ChangeGuardian(int id, int level, byte[] enchantLevels)
    {
        // The old guardian goes even when a new one may not be shown.
        ReleaseGuardian();
        if (IsShowGuardian() && _actorObject) CreateGuardian(_actorObject, characterClass, id, level, enchantLevels);
    }

    public void ChangeGuardianStat(int level, byte[] enchantLevels)
    {
        // Changes the levels of the living guardian without creating it anew; with none present,
        // nothing happens here.
        if (Guardian) Guardian.UpdateInfo(level, enchantLevels);
    }

    public void AddGuardianBuff(int guardianId, DateTime endTime)
    {
        // An unknown guardian, a missing active skill or a buff that cannot be created leaves the
        // player without a buff, and GuardianBuff as it was.
        if (!GuardianRow.Map_.TryGetValue(guardianId, out var row) || !Active.Map_.TryGetValue(row.ActiveID, out var active)) return;
        if (BuffInfoHelper.Create(this, active.StatHudBuffID) is not { } buff) return;
        buff.caster = this;
        // An end 3 seconds ago gives a lifetime of 0, not -3.
        buff.lifeTime = Math.Max(SecondsUntil(endTime), 0);
        buff.endTime = endTime;
        // The two arrays belong together by index, so StatValue needs at least as many entries as
        // StatType.
        for (var i = 0; i < active.StatType.Length; i++) buff.statInfos.Add(new StatInfo { type = active.StatType[i], value = active.StatValue[i] });
        Battle.AddBuff(buff, isNew: true);
        GuardianBuff = buff;
    }

    public void RemoveGuardianBuff()
    {
        if (GuardianBuff is not null) Battle.RemoveBuff(GuardianBuff);
        GuardianBuff = null;
    }

    /// <summary>Whether guardians are seen in this world, and those of others at all.</summary>
    public bool IsShowGuardian() =>
        Global.GameManager.IngameSetting.TblGameMode is not { VisibleGuardian: false }
        && (IsMyPlayerCommander() || IsOn(EnvironmentSettingManager.GamePlay.OtherUserGuardian));

    /// <summary>Whether every passive skill of the guardian is at its highest level.</summary>
    public bool IsGuardialEnchantMax() => GuardianUtil.KnowsEverything(_guardianID, _guardianEnchantLevels);

    /// <summary>Brings the guardian when it may walk beside the player and does not yet.</summary>
    private void CallGuardian()
    {
        // Lets callers ask repeatedly: it does nothing when a guardian is there, none is equipped,
        // the player is transformed or his body is missing.
        if (Guardian || _guardianID <= 0 || GetTransformState() || !_actorObject) return;
        if (!GuardianRow.Map_.TryGetValue(_guardianID, out var row) || !CharacterPath.Map_.ContainsKey(row.ResourcePathID)) return;
        CreateGuardian(_actorObject, characterClass, _guardianID, _guardianLevel, _guardianEnchantLevels);
    }

    private void ResumeSkill(GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList)
    {
        var now = NetworkDevice.Now;
        var active = GuardianRow.Map_.TryGetValue(_lastGuardianID, out var row) ? Active.Map_.GetValueOrDefault(row.ActiveID) : null;
        // Two ends at this moment leave no time to run, so no skill begins and the controls are
        // merely told that nothing is pending.
        if (active is null || cooltimeList is null) GuardianUseActiveSkill(_lastGuardianID, now, now, useAttack: false);
        else
        {
            // A group that was never used has nothing to wait for.
            var coolTime = cooltimeList.Find(entry => entry.group_id == active.CoolTimeGroupID)?.cool_time ?? now;
            GuardianUseActiveSkill(_lastGuardianID, coolTime, lastInfo.EndTime, useAttack: false);
        }
    }

    private void KeepGuardian(GuardianInfo info) => (_guardianID, _guardianLevel, _guardianEnchantLevels) = (info.GuardianID, info.Level, info.PassiveLevel);

    /// <summary>
    /// Negative once the end has passed; callers compare or clamp the result, or hand it on as it
    /// is.
    /// </summary>
    private static float SecondsUntil(DateTime end) => (float)(end - NetworkDevice.Now).TotalSeconds;
}
