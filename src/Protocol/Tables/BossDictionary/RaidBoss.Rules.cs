/*
 * Wraps the row's own arrays; KillSteps.Of reads them only when isHard is false.
 */
namespace TBL.BossDictionary;

public partial class RaidBoss
{
    public KillSteps Steps => new(RaidKillAmount, RaidKillReward);
}
