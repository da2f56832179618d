/*
 * Adds guild matters to the battle flow: mine war state is cleared at both ends of a level, the
 * page starts after the base has started, and elite attendance is updated with the frames.
 */
using System.Collections;
using TBL.GuildTable;

namespace Game;

/// <summary>Runs the grounds of a guild: its hall, where nobody fights, and its mine.</summary>
public partial class GuildAgitGameManager : BattleGameManager
{
    /// <summary>
    /// Null when the current id is not a guild zone; InitCharacter then attaches no team effect.
    /// </summary>
    private static GuildZone? Ground => GuildZone.Map_.GetValueOrDefault(Ingame.IngameID);

    public override void OnLevelStart(ManagerSetting managerSetting)
    {
        base.OnLevelStart(managerSetting);
        GuildManager.ResetGuildMineWar();
    }

    public override void OnLevelEnd()
    {
        base.OnLevelEnd();
        GuildManager.ResetGuildMineWar();
    }

    public override IEnumerator OnGameStart()
    {
        yield return base.OnGameStart();
        Global.AutoMoveManager.StopAutoMove();
        // Without a level instance this is false. It is set before StartPage runs.
        IsInBattle = Level.Instance is { IsInBattle: true };
        yield return StartPage();
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<QXReturnTownComponent>();
        // The effect needs both a mine and a running war state, so characters in the hall go
        // without it.
        if (Ground is { ZoneType: eGuildZoneType.Mine } && GuildManager.MineWarInfo._isInMineWar) GuildManager.AttachGuildMineWarTeamEffect(character);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        GuildManager.UpdateGuildEliteMonsterAttendance();
    }
}
