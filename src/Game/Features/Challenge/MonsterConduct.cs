namespace Game;

internal static class MonsterConduct
{
    /// <summary>Lets a monster mind strangers as its floor says, whatever is usual for its kind.</summary>
    public static void Take(this Commander? character, bool isOffensive, float activeRange, float wanderRange, float searchRange)
    {
        if (character is not { IsMonster: true, Battle: { } battle }) return;
        (battle.IsOffensive, battle.ActiveRange, battle.WanderRange, battle.SearchRange) = (isOffensive, activeRange, wanderRange, searchRange);
    }
}
