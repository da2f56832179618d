using MultiGame;
using TBL.Mercenary;
using TBL.Skill;
using ClassAttacks = TBL.PlayerTable.AttackInfo;

namespace Service;

/// <summary>How those fight who come along without a client.</summary>
internal static class Hirelings
{
    /// <summary>Whether an attack is one of a helper's own.</summary>
    public static bool Knows(NetCharacter helper, Attack attack) =>
        (helper is NetMercenary ? Mercenary.Map_.GetValueOrDefault(helper.tblID)?.PVE_Attack_Info
            : ClassAttacks.Map_.GetValueOrDefault((eCharacterClassType)helper.tblID)?.PVE_Attack_Info)?.Contains(attack.Attack_ID) == true;

    /// <summary>Who is for hire fights with the blows of a class.</summary>
    public static eCharacterClassType ClassOf(NetCharacter helper) => helper is not NetMercenary ? (eCharacterClassType)helper.tblID
        : Mercenary.Map_.TryGetValue(helper.tblID, out var row) ? ClassAttacks.Array_.FirstOrDefault(own => own.PVE_Attack_Info.Intersect(row.PVE_Attack_Info).Any())?.ClassType ?? default
        : default;

    /// <param name="self">Whoever it is when he is played; null for who is for hire.</param>
    public static StatCalculator StatsOf(NetCharacter helper, Character? self) => self != null ? Stats.Of(self.Tables)
        : helper is NetMercenary && Mercenary.Map_.TryGetValue(helper.tblID, out var row)
        ? Stats.Of(Array.Find(MercenaryLevelType.Array_, type => type.MercenaryTypeID == row.MercenaryTypeID && type.Level == helper.level))
        : Stats.Of((eCharacterClassType)helper.tblID, helper.level);
}
