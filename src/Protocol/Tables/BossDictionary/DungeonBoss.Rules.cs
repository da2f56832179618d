/*
 * Pairs one difficulty's kill counts with its rewards for KillSteps.Of.
 */
namespace TBL.BossDictionary;

public partial class DungeonBoss
{
    public KillSteps StepsOf(bool isHard) => isHard ? new KillSteps(HardKillAmount, HardKillReward) : new KillSteps(NormalKillAmount, NormalKillReward);
}
