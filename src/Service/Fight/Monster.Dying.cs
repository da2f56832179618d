/*
 * Hands the killer the buffs listed for the monster's Ai_ID, and sets off a last attack if its
 * mind finds one. OnDeath calls LeaveBehind, which only puts the blow on the channel's timetable.
 * Burst then deals it to each victim once ApplyTime is over.
 */
using Shared;
using TBL.AiInfoTable;
using TBL.Skill;

namespace Service;

// What a monster's death does to others.
internal sealed partial class Monster
{
    /// <summary>Gives something to who killed it, and may be a last danger to everybody near.</summary>
    private void LeaveBehind(Fighter killer)
    {
        if (killer != this && DeathBuffInfo.Map_.TryGetValue(_row.Ai_ID, out var gift))
        {
            foreach (var (buff, apply) in gift.BuffID.Zip(gift.BuffApplyID))
                if (TBL.Buff.BuffInfo.Map_.TryGetValue(buff, out var row)) Buffs.Give(killer, Channel, row, apply);
        }
        if (!DeathAttackInfo.Map_.TryGetValue(_row.Ai_ID, out var last) || _mind.FindLast(last.ApplyID) is not { } attack) return;
        // Kept from the moment of death, because by the time of the blow a new body may stand at
        // the spawn place.
        var (now, place, heading) = (DB.RecordHost.Now(), Position, Net.radY);
        if (attack.Skill != null) Channel.Tell(client => client.OnCharacterUseSkill(SceneId, attack.Row.Attack_ID, now));
        Channel.Timetable.Add(now + TimeSpan.FromSeconds(last.ApplyTime), () =>
        {
            // Chosen only when the blow comes, so whoever has left the area by then is not hit.
            var touched = VictimsIn(attack, place, heading);
            foreach (var victim in touched) Burst(last, attack.Row, victim, touched.Length);
        });
    }

    /// <param name="victims">The damage may grow with their number, or be shared out among them.</param>
    private void Burst(DeathAttackInfo last, Attack attack, Fighter victim, int victims)
    {
        // With Multiply and a value of 0.5, 3 victims make the blow 1 + 0.5 * 2 = 2 times as
        // strong, or 1.5 times if the maximum is 2. Division among 4 leaves each a quarter.
        var count = last.DamageTypeMaxCount > 0 ? Math.Min(victims, last.DamageTypeMaxCount) : victims;
        var power = last.DamageType switch
        {
            eDamageCountType.Multiply => 1 + last.DamageTypeValue * (count - 1),
            eDamageCountType.Division => 1f / count,
            _ => 1,
        };
        var strength = Service.Stats.Sum([(eStatType.AttackPower, last.AttackPower > 0 ? last.AttackPower : Stats.CalculateAttackPower)]);
        // The debuffs follow only if Suffer returns true.
        if (!victim.Suffer(new Blow(this, attack, attack.attackPowerRatio * power, PushOf(attack, victim), LayerOf(attack), IsExplosion: true, Striker: new Striker(SceneId, strength)))) return;
        foreach (var debuff in last.hitDebuffs)
            if (debuff > 0) victim.Buffs.Receive(debuff, this);
    }
}
