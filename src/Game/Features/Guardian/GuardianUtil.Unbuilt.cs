using TBL.Guardian;

namespace Game;

public static partial class GuardianUtil
{
    /// <summary>The character speaks to somebody who looks after guardians.</summary>
    public static bool IsNearGuardianNpc() => Unbuilt.Answer(false);

    /// <summary>The guardians that can be drawn from these groups, with their chances.</summary>
    public static List<(Guardian Guardian, int Chance)> FindGuardianRandomGroupList(HashSet<int> guardianRandomGroupIdSet) =>
        Unbuilt.Answer<List<(Guardian, int)>>([]);
}
