/*
 * Starts the skill of the worn guardian and shows the channel what becomes of that guardian. A use
 * is checked and written to the tables inside a deed, and its follow-up then switches the hero's
 * Companion on, recounts the hero and tells all clients in the channel.
 */
using DB.game;
using MultiGame;
using TBL.GameModeTable;
using TBL.Guardian;

namespace Service;

// The guardian at the character's side, as everybody in the channel sees it.
internal sealed partial class FieldSession
{
    /// <summary>
    /// Lets a use come slightly early: with cool_time at 10.0 seconds, one at 9.8 passes and one at
    /// 9.6 is refused.
    /// </summary>
    private static readonly TimeSpan s_readyTolerance = TimeSpan.FromSeconds(0.3);

    public override void GuardianUseActive(Delegate_GuardianUseActive__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        var tables = deed.Mine.Tables;
        var guardian = Need(Companion.WornBy(tables)?.tblGuardian);
        var skill = Need(Companion.SkillOf(guardian));
        // Only a game mode that is found and has the flag off forbids the skill; an unknown mode
        // allows it.
        Need(IsAlive && !Hero.IsHeld && GameMode.Map_.GetValueOrDefault(_channel.Stage.GameModeID) is not { UsebleGuardianActiveSkill: false });
        var cooling = tables.guardianCoolTimeList.Find(row => row.group_id == skill.CoolTimeGroupID);
        Need(cooling == null || deed.Now + s_readyTolerance >= cooling.cool_time);
        // The new row is added and kept in the variable at once, so the time set next lands in the
        // stored row.
        if (cooling == null) tables.guardianCoolTimeList.Add(cooling = new t_guardian_cooltime { group_id = skill.CoolTimeGroupID });
        // A group missing from the table gives no cooldown.
        cooling.cool_time = deed.Now + TimeSpan.FromSeconds(ActiveCoolTimeGroup.Map_.GetValueOrDefault(skill.CoolTimeGroupID)?.CoolTime ?? 0);
        (tables.guardianLastActiveInfo.id, tables.guardianLastActiveInfo.end_date) = (guardian.ID, deed.Now + TimeSpan.FromSeconds(skill.DurationTime));
        deed.Mine.Tally(eAchievementType.Use_Fury_Count);
        deed.Then(() =>
        {
            // Must come before the recount, since Companion yields no stats and no form until it
            // is at work.
            Hero.Companion.Begin();
            Hero.Recount();
            var (last, coolTimes) = (LastActive(), Companion.CoolTimes(Tables));
            _channel.Tell(client => client.OnGuardianUseActive(SceneId, last, coolTimes));
        });
    }, return_action__.Invoke);

    /// <summary>Tells the channel what became of the guardian. One that is exchanged takes its great form along.</summary>
    public void ShowGuardian(eGuardianNetPlayerChangeType change)
    {
        // Stop is true only if a skill was working. The nested call passes EndActive, so it goes
        // one level deep, and clients hear of the end before the exchange.
        if (change == eGuardianNetPlayerChangeType.GuardianChange && Hero.Companion.Stop()) ShowGuardian(eGuardianNetPlayerChangeType.EndActive);
        Hero.Recount();
        // Serves only as a holder for the guardian fields that Describe fills.
        var seen = new NetPlayer();
        Companion.Describe(seen, Tables);
        _channel.Tell(client => client.OnGuardianNetPlayerChange(SceneId, change, seen.GuardianInfo, seen.GuardianLastActiveInfo));
    }

    private GuardianLastActiveInfo LastActive() => new() { GuardianID = Tables.guardianLastActiveInfo.id, EndTime = Tables.guardianLastActiveInfo.end_date };
}
