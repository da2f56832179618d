/*
 * Turns table rows into the attacks that a character holds in Battle.attacks. For each row number,
 * Add makes an AttackInfo, lets ApplyAttackInfo fill it, and binds it to a new Attack before
 * storing it. ApplyAttackInfo can also refresh an info that is already in use, which is why most
 * lookups fall back on the value already there.
 */
using CharacterSystem;
using TBL.Skill;

namespace Game;

/// <summary>Gives characters their attacks. Rows that the tables lack give none.</summary>
public static partial class AttackInfoHelper
{
    public static AttackInfo? Create(Commander owner, int tableIDX)
    {
        if (!TBL.Skill.Attack.Map_.ContainsKey(tableIDX)) return null;
        var info = new AttackInfo { TableIDX = tableIDX };
        ApplyAttackInfo(owner, info);
        return info;
    }

    /// <summary>Puts the attacks of these rows in the place of all that the character had.</summary>
    public static void Create(Commander owner, IReadOnlyList<int> tableIDXs)
    {
        owner.Battle.attacks.Clear();
        Add(owner, tableIDXs);
    }

    /// <summary>Gives further attacks.</summary>
    public static void Add(Commander owner, IReadOnlyList<int> tableIDXs)
    {
        foreach (var id in tableIDXs)
        {
            // An unknown row is skipped and the rest still go in. Nothing checks for duplicates:
            // rows 7, 7 give two attacks.
            if (Create(owner, id) is not { } info) continue;
            var attack = new Attack();
            // The info must be filled by now, because binding resets the attack, and that looks up
            // its collider by the row's ColliderName.
            attack.ApplyActionTask(owner, info);
            owner.Battle.attacks.Add(attack);
        }
    }

    public static void Remove(Commander owner, IReadOnlyList<int> tableIDXs)
    {
        foreach (var id in tableIDXs)
        {
            // Finds the first attack with this number, so each entry takes away at most one;
            // numbers that the character lacks are passed over.
            if (owner.Battle.FindAttack(id) is not { } attack) continue;
            attack.Release();
            owner.Battle.attacks.Remove(attack);
        }
    }

    /// <summary>Reads the rows of an attack. Those that are missing leave what was known.</summary>
    public static void ApplyAttackInfo(Commander? owner, AttackInfo? info)
    {
        if (owner == null || info is null || !TBL.Skill.Attack.Map_.TryGetValue(info.TableIDX, out var row)) return;
        var trigger = TriggerName.Of(row.triggerName);
        info._tblAttack = row;
        (info.TriggerNameHash, info.TriggerIndex) = (TextHash.Of(trigger.Letters), trigger.Number);
        info.attackPowerRatio = row.attackPowerRatio;
        info.IsExplosionAttack = row.explosionRadius > 0;
        ApplyHit(info, row);
        // A number of 0 or less means no lookup, and the info keeps the effect it had.
        if (row.HitSFX_ID > 0) info._tableHitSFX = HitSFX.Map_.GetValueOrDefault(row.HitSFX_ID) ?? info._tableHitSFX;
        if (row.Reaction_ID > 0) info._tblReaction = Reaction.Map_.GetValueOrDefault(row.Reaction_ID) ?? info._tblReaction;
    }

    /// <summary>
    /// Fills only the field that belongs to the row's hit type; those of other types stay as they
    /// were.
    /// </summary>
    private static void ApplyHit(AttackInfo info, TBL.Skill.Attack row)
    {
        // Cleared first, so that a refreshed info counts as ranged only if its RangeHit row is
        // found now.
        info.IsRangeAttack = false;
        switch (row.hitType)
        {
            // A skill may say by itself whom it hits.
            case eHitType.SimpleHit when TBL.Skill.SkillInfo.Map_.GetValueOrDefault(info.TableIDX) is not { useAttackInfo: false }:
                info._tblSimpleHitCheck = SimpleHit.Map_.GetValueOrDefault(row.hitTypeID) ?? info._tblSimpleHitCheck;
                break;
            case eHitType.RangeHit when RangeHit.Map_.TryGetValue(row.hitTypeID, out var range):
                (info.IsRangeAttack, info.rangeAttackInfo) = (true, new RangeAttackInfo(range));
                break;
            case eHitType.CycleHit when CycleHit.Map_.TryGetValue(row.hitTypeID, out var cycle):
                info._tblCycleHit = cycle;
                break;
            // Reached only when the case above found no row; the info then keeps its earlier
            // _tblCycleHit.
            case eHitType.CycleHit:
                Log.Error($"There is no CycleHit. Attack {row.Attack_ID}. CycleHit {row.hitTypeID}");
                break;
        }
    }
}
