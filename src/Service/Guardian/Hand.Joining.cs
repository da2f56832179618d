/*
 * Turns guardians into others: Join makes one out of four, Awaken tries for a better one, and
 * ChangeGuardian swaps one for another. All of them accept only spare guardians, take the old ones
 * off the list and draw the new one from a random group. Awaken and ChangeGuardian collect the
 * price first, then use Replace, and carry experience and skill levels over with Grow and Teach.
 */
using System.Globalization;
using DB.game;
using OutGame;
using TBL.Guardian;
using TBL.ItemTable;

namespace Service;

// Guardians that become others.
internal sealed partial class Hand
{
    /// <summary>Makes one of each four.</summary>
    public List<GuardianUid> Join(List<GuardianComposeInfo> groups)
    {
        Need(groups.Count > 0 && groups.Count <= eConstValue.GuardianCompose_Max.GetConstValue());
        return groups.ConvertAll(group =>
        {
            // Each is gone when it is named again.
            var quality = LetJoin(group.GuardianUID_01) + LetJoin(group.GuardianUID_02) + LetJoin(group.GuardianUID_03) + LetJoin(group.GuardianUID_04);
            Tally(eAchievementType.GuardianCompose);
            // The four qualities added together choose the compose row, and that row names the
            // group to draw from.
            return GiveGuardian(DrawGuardian(Need(GuardianCompose.FindGuardianCompose(quality)).GuardianRandomGroupID));
        });
    }

    /// <returns>What it has become; 0 when it stays as it is.</returns>
    public GuardianUid Awaken(GuardianUid uid)
    {
        var guardian = SpareGuardian(uid);
        Need(guardian.tblGuardian?.tblGrade?.UIUseGradeUp == true);
        var row = Need(GradeUp.For(guardian));
        Pay(row.RequireCostType, row.Value);
        UseMaterials(row.MaterialContentsUseLinkID, row.Count, takesPieces: true);
        // Price and materials are already spent here, so a failed attempt costs as much as a
        // successful one. NextSingle stays below 1: a chance of 0.3 succeeds for rolls under 0.3,
        // and a chance of 1 cannot fail.
        if (deed.Random.NextSingle() >= row.Chance) return default;

        var awakened = Replace(guardian, row.GuardianRandomGroupID);
        // It is as experienced as before, and forgets most of its tricks.
        Grow(awakened, guardian.accumulatedExp);
        Teach(awakened, row.SuccessEnchantLevel);
        Advance(eQuestObjectiveTargetType.GuardianGradeUp, awakened.id);
        Announce(awakened);
        return awakened.guardian_uid;
    }

    /// <returns>Somebody else who is as far as the old one was.</returns>
    public GuardianUid ChangeGuardian(GuardianUid uid)
    {
        var guardian = SpareGuardian(uid);
        Need(guardian.tblGuardian?.UseChange == true);
        var row = Need(Change.For(guardian));
        Pay(row.RequireCostType, row.Value);
        UseMaterials(row.MaterialContentsUseLinkID, row.Count, takesPieces: false);
        var changed = Replace(guardian, row.GuardianRandomGroupID);
        // The old guardian has left the list, but its object still holds the experience and skill
        // levels that are copied here.
        Grow(changed, guardian.accumulatedExp);
        Teach(changed, guardian.EnchantLevel);
        return changed.guardian_uid;
    }

    private static void Grow(t_guardian guardian, int experience)
    {
        var row = Need(guardian.tblGuardian);
        // Experience is the total since the first level, and the last matching row wins, so the
        // rows must be in ascending order. With MinExp 0, 100 and 300 for levels 1 to 3, a total
        // of 250 gives level 2 and leaves 150 as progress within it.
        var growth = Array.FindLast(BaseGrowth.Array_, growth => growth.GrowthTypeID == row.GrowthTypeID && growth.Level <= row.MaxLevel && growth.MinExp <= experience);
        if (growth is null) return;
        guardian.level = (byte)growth.Level;
        guardian.exp = guardian.IsMaxLevel ? 0 : experience - growth.MinExp;
    }

    /// <summary>Shares levels out among the skills that it has, one after the other.</summary>
    private static void Teach(t_guardian guardian, int levels)
    {
        var groups = Need(guardian.tblGuardian).PassiveGroupID;
        // Gives one level to each skill per round, so five levels on three fresh skills with room
        // end as 2, 2, 1. A round in which nothing could be learned ends the loop, and levels left
        // over are lost.
        for (var learned = true; levels > 0 && learned;)
        {
            learned = false;
            for (var i = 0; i < guardian.passive_level.Length && levels > 0; i++)
            {
                // Passes over a place without a passive group and a skill that is already at its
                // highest level.
                if (groups.ElementAtOrDefault(i) is not (> 0 and var group) || guardian.passive_level[i] >= Passive.GePassiveMaxLevel(group)) continue;
                guardian.passive_level[i]++;
                levels--;
                learned = true;
            }
        }
    }

    private int LetJoin(GuardianUid uid)
    {
        var guardian = SpareGuardian(uid);
        // Taken off at once rather than after the group, so that a guardian named twice is not
        // found the second time.
        Tables.guardianList.Remove(guardian);
        return guardian.tblGuardian?.Quality ?? 0;
    }

    private t_guardian Replace(t_guardian guardian, int group)
    {
        Tables.guardianList.Remove(guardian);
        var uid = GiveGuardian(DrawGuardian(group, otherThan: guardian.id));
        return Guardian(uid);
    }

    /// <param name="otherThan">Nobody pays for whom he had.</param>
    private int DrawGuardian(int group, int otherThan = 0)
    {
        // The loop below repeats until somebody else is drawn. If the group holds nobody but the
        // old guardian it would never end, so then the same one is accepted.
        var canDiffer = GuardianRandomList.FindGuardianRandomInfo(group).guardianRandomList.Exists(chance => chance.Guardian.ID != otherThan);
        int drawn;
        do drawn = Draws.Guardian(deed.Random, group);
        while (canDiffer && drawn == otherThan);
        Need(drawn > 0);
        return drawn;
    }

    /// <summary>One that neither walks with the character, nor is out, nor is to be kept.</summary>
    private t_guardian SpareGuardian(GuardianUid uid)
    {
        var guardian = Guardian(uid);
        Need(uid != Tables.guardianInfo.equip_guardian_uid && !guardian.isExploring && !guardian.is_lock);
        return guardian;
    }

    /// <param name="takesPieces">Equipment counts, too, and goes first.</param>
    private void UseMaterials(int[] links, short[] counts, bool takesPieces)
    {
        for (var i = 0; i < links.Length; i++)
        {
            if (links[i] <= 0) continue;
            var (material, count) = (Need(ContentsUseLink.Map_.GetValueOrDefault(links[i])), (int)counts.ElementAtOrDefault(i));
            // If 5 are asked for and 2 spare pieces match, both pieces go and Use takes the other
            // 3. The array fixes the choice before the inventory is changed.
            var pieces = takesPieces ? Tables.SparePieces(material).Take(count).ToArray() : [];
            Tables.inventory.RemoveAll(pieces.Contains);
            Use(material, count - pieces.Length);
        }
    }

    /// <summary>Everybody hears of it, also whose it is.</summary>
    private void Announce(t_guardian awakened)
    {
        var (service, owner, text) = (deed.Service, Tables, awakened.id.ToString(CultureInfo.InvariantCulture));
        deed.Then(() =>
        {
            foreach (var listener in service.Online.Values)
                listener.Lobby.OnChatFromServer(eChatType.GuardianGradeUp, owner.character_uid, owner.name, owner.class_type, owner.character.level, text);
        });
    }
}
