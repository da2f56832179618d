using DB.game;
using TBL.Guardian;

namespace Service;

// What all deeds with guardians need.
internal sealed partial class Hand
{
    /// <summary>One of the character's own.</summary>
    private t_guardian Guardian(GuardianUid uid) => Need(Tables.guardianList.Find(guardian => guardian.guardian_uid == uid));

    /// <summary>One that neither walks with the character, nor is out, nor is to be kept.</summary>
    private t_guardian SpareGuardian(GuardianUid uid)
    {
        var guardian = Guardian(uid);
        Need(uid != Tables.guardianInfo.equip_guardian_uid && !guardian.isExploring && !guardian.is_lock);
        return guardian;
    }

    /// <summary>Takes the level that so much experience is worth.</summary>
    private static void Grow(t_guardian guardian, int experience)
    {
        var row = Need(guardian.tblGuardian);
        var growth = Array.FindLast(BaseGrowth.Array_, growth => growth.GrowthTypeID == row.GrowthTypeID && growth.Level <= row.MaxLevel && growth.MinExp <= experience);
        if (growth is null) return;
        guardian.level = (byte)growth.Level;
        guardian.exp = guardian.IsMaxLevel ? 0 : experience - growth.MinExp;
    }
}
