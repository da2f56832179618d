/*
 * Sends guardians out, calls them back and hands over what they found. The state lies on the
 * guardian's own row: SendExploring writes the exploration, its end time and an unset reward mark.
 * Until the end time CallBack is open, and from that very moment on Welcome is, so the two never
 * overlap.
 */
using DB.game;
using TBL.GuardianExploration;

namespace Service;

// Guardians that are out.
internal sealed partial class Hand
{
    public void SendExploring(GuardianUid uid, int exploration)
    {
        var guardian = Guardian(uid);
        var row = Need(ExplorationInfo.Map_.GetValueOrDefault(exploration));
        Need(row.OpenQuestID == 0 || Tables.ClearQuest(row.OpenQuestID));
        Need(!guardian.isExploring && uid != Tables.guardianInfo.equip_guardian_uid);
        var others = Tables.guardianList.FindAll(static other => other.isExploring);
        // An exploration takes one guardian at a time. With a maximum of 3, two that are out leave
        // room for a third; without a BaseValue row the comparison with null is false and nobody
        // can go.
        Need(!others.Exists(other => other.exploration_id == exploration) && others.Count < BaseValue.Array_.FirstOrDefault()?.MaxAdGuardianCount);
        (guardian.exploration_id, guardian.exploration_end_time, guardian.exploration_reward) = (exploration, deed.Now + row.TimeFor(guardian), false);
    }

    /// <summary>It comes back with nothing. Who has arrived already is welcomed instead.</summary>
    public void CallBack(GuardianUid uid)
    {
        var guardian = Guardian(uid);
        Need(guardian.isExploring && guardian.exploration_end_time > deed.Now, eSERVER_ERROR.GUARDIAN_EXPLORATION_CANCEL_FAILURE_2_1);
        (guardian.exploration_id, guardian.exploration_end_time) = (0, default);
    }

    public Finds Welcome(GuardianUid uid)
    {
        var guardian = Guardian(uid);
        Need(guardian.isExploring && guardian.exploration_end_time <= deed.Now);
        var row = Need(ExplorationInfo.Map_.GetValueOrDefault(guardian.exploration_id));
        var (usual, special) = (Reward(eRewardReasonType.GuardianExplorationReward), Reward(eRewardReasonType.GuardianExplorationSpecialReward));
        // Settled before the usual draws, because those are told how many places to keep for the
        // special ones; 0 means no special drop.
        var more = row.EarnsSpecial(guardian) ? row.SpecialDropID : 0;
        usual.AddDraws(row.DropFor(guardian.grade), kept: Tables.PlacesForDraws(more));
        special.AddDraws(more);
        guardian.exploration_reward = true;
        return new Finds(usual.Shown, special.Shown);
    }

    /// <summary>One of the character's own.</summary>
    private t_guardian Guardian(GuardianUid uid) => Need(Tables.guardianList.Find(guardian => guardian.guardian_uid == uid));
}
