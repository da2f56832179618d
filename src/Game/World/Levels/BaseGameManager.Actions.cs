/*
 * Freezes and thaws the characters in Commanders and ends their part in a game. Setting
 * IsStopAllAction calls UpdateAllCharactersAction, which either stops everybody and notes in
 * _actedByThemselves whose AI is enabled, or gives control back by that note. The methods for the
 * end of a game act on the characters directly and leave the note alone.
 */
namespace Game;

public partial class BaseGameManager
{
    private static readonly int s_victory = TextHash.Of("Victory");

    /// <summary>Characters that acted by themselves when they were frozen, and do so again afterwards.</summary>
    private readonly HashSet<Commander> _actedByThemselves = [];

    /// <summary>True while every character's actions are frozen.</summary>
    public bool IsStopAllAction
    {
        get;
        set
        {
            if (field == value) return;
            // Stored before the call, since UpdateAllCharactersAction reads the property to choose
            // between freezing and thawing.
            field = value;
            UpdateAllCharactersAction();
        }
    }

    public void UpdateAllCharactersAction()
    {
        // Emptied only when freezing, because thawing still reads it in ModeAfterFreeze.
        if (IsStopAllAction) _actedByThemselves.Clear();
        foreach (var character in Commanders)
        {
            if (IsStopAllAction) Freeze(character);
            else character.AiController.Live()?.SetAutoControl(ModeAfterFreeze(character));
        }
    }

    /// <summary>Everybody leaves play.</summary>
    public void FinalizeCharacters()
    {
        foreach (var character in Commanders) character.FinalizeForIngame();
    }

    /// <summary>The winners cheer, the losers fall.</summary>
    public void FinalizeCharactersForGameOver(eGameResult result)
    {
        // Walks over a copy, so the loop holds if a death changes Commanders.
        foreach (var character in (Commander[])[.. Commanders])
        {
            character.Battle.StopAllActions(null, false, false);
            character.Movement.StopMoving();
            character.FinalizeForGameOver();
            if (result == eGameResult.GameResult_Draw || character.Battle.IsDeathState) continue;
            // The two comparisons agree for the winning side: Blue cheers on a win and dies on a
            // loss, and any other team does the reverse.
            if ((character.characterTeam == eTeamType.Blue) == (result == eGameResult.GameResult_Win)) character.SetActingTrigger(s_victory, false);
            else character.Battle.Die(-1);
        }
    }

    public void KillAllEnemyCharacters()
    {
        if (Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy) is not { } enemies) return;
        foreach (var enemy in (Commander[])[.. enemies])
            if (!enemy.Battle.IsDeathState) enemy.Battle.Die(-1);
    }

    /// <summary>The own character does what its button shows, also when a scene began frozen, before it could act.</summary>
    private eAutoModeType ModeAfterFreeze(Commander character)
    {
        if (character == OwnPlayer.Current && Global.GameManager.IngameSetting is var ingame && ingame.IsAutoBattleMode()) return ingame.AutoBattleMode;
        // The earlier mode is not kept: whoever was noted returns with AutoSkill, and one who
        // joined during the freeze gets None.
        return _actedByThemselves.Contains(character) ? eAutoModeType.AutoSkill : eAutoModeType.None;
    }

    private void Freeze(Commander character)
    {
        character.Battle.StopAllActions(null, false, false);
        character.Movement.StopMoving();
        if (character.AiController.Live() is { Enabled: true }) _actedByThemselves.Add(character);
    }
}
