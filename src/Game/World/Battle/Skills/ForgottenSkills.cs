using DB;

namespace Game;

/// <summary>
/// Servers can take back all skills that cost points. The character in the world follows: it loses what passive skills gave it, and its buttons
/// and its automatic fight begin anew.
/// </summary>
internal static class ForgottenSkills
{
    /// <param name="forget">Asks the server; false when it refused.</param>
    public static async Task<bool> Follow(Func<Task<bool>> forget)
    {
        var ingame = Global.GameManager.IngameSetting;
        var passives = RecordHost.Player.passiveList.ConvertAll(static passive => (passive.id, passive.level));
        // Meanwhile the character casts nothing by itself.
        var isAutomatic = ingame.AutoBattleMode == eAutoModeType.AutoSkill;
        if (isAutomatic) OwnPlayer.Current?.AiController.Live()?.SetAutoControl(eAutoModeType.None);
        var isDone = await forget();
        if (isAutomatic && ingame.AutoBattleMode == eAutoModeType.AutoSkill) ingame.AutoBattleMode = isDone ? eAutoModeType.ManualSkill : eAutoModeType.AutoSkill;
        if (!isDone) return false;
        if (OwnPlayer.Current is { } player) Update(player, passives);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SkillPointUpdate);
        return true;
    }

    /// <param name="passives">What the character had learnt before.</param>
    private static void Update(Player player, List<(int Id, short Level)> passives)
    {
        var (wearer, battle) = (RecordHost.Player.class_type, player.Battle);
        foreach (var (id, level) in passives) player.Stat.UpdatePassiveStat(wearer, id, level, 0);
        // Some are everybody's from the start.
        foreach (var passive in RecordHost.Player.passiveList) player.Stat.UpdatePassiveStat(wearer, passive.id, 0, passive.level);
        battle.RefreshHealthPoint();
        battle.InitAutoSkillInfo();
        foreach (var skill in battle.skills) skill.UseStackPoint();
        player.PlayerController.Live()?.InitializeSkillset(player.characterPosture, changeFx: false);
    }
}
