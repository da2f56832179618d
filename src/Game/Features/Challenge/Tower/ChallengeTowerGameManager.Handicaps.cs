/*
 * Puts a level's handicaps on the player's controls and takes them off again. OnOpenIntro calls
 * SetHandicap after it has stored the new HandicapList, and OnStageClear calls ResetHandicap.
 */
namespace Game;

// What the light does to the one who comes. That he is slow, the servers see to.
public partial class ChallengeTowerGameManager
{
    private static IngameControlWidget? Controls => Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller);

    private void SetHandicap()
    {
        // The cases below only switch bans on, so whatever an earlier level left must go first.
        ResetHandicap();
        foreach (var handicap in HandicapList)
        {
            switch (handicap.HandicapType)
            {
                case eHandicapType.AllSkillDisable: BanSkills(true); break;
                // The argument is a slot index from 0; TowerTexts.Describe adds 1 to it for the
                // player.
                case eHandicapType.SkillSlotDisable: Controls?.SetBanSkillSlot((int)handicap.HandicapArgument, true); break;
                case eHandicapType.NormalAttackDisable: Controls?.SetBanAttack(true); break;
                case eHandicapType.DirectionOpposite: Reverse(true); break;
            }
        }
    }

    private void ResetHandicap()
    {
        BanSkills(false);
        Controls?.SetBanAttack(false);
        Reverse(false);
    }

    private void BanSkills(bool isBanned)
    {
        if (Controls is not { } controls) return;
        for (var slot = 0; slot < controls.skillButtonInfos.Length; slot++) controls.SetBanSkillSlot(slot, isBanned);
    }

    private void Reverse(bool isReversed) => PlayerController.Live()?.IsReversed = isReversed;
}
