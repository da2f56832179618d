namespace Game;

// Whoever was led somewhere by the game, and has touched nothing since, is not left to what bites or burns him there.
public partial class PlayerController
{
    private const float AtHisHeels = 10;
    private const double SecondsToTakeOver = 4, SecondsOfPeace = 2;

    /// <summary>Whoever runs past small ones turns round to them once they have cost him so much of his health.</summary>
    private const float WornDown = 0.65f;

    private bool _wasLed, _defendsItself;

    /// <summary>The character only fights who has a hold of it, and then goes on to where it was led.</summary>
    public bool DefendsItself => _defendsItself;

    /// <summary>The task of a quest to which the character goes back after the fight, or 0.</summary>
    private int _leftTask;

    /// <summary>Since when there is a reason to begin or to end.</summary>
    private double _reasonSince;

    private bool IsHarassed => _playerCharacter!.Battle.FindHunter(AtHisHeels) is not null
        || Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.Dangers.Threatens(_playerCharacter.TF.Position) == true;

    private bool IsWornDownOnWay => Global.AutoMoveManager is { IsAutoMove: true, AutoMoveTargetType: AutoMoveManager.TargetType.Quest }
        && _playerCharacter!.Battle is var battle && battle.HealthPoint < battle.MaxHealthPoint * WornDown && battle.FindHunter(AtHisHeels) is Monster { IsGreat: false };

    private void DefendWhoWasLed()
    {
        if (!_isBattleZone || Story.IsBeginning) return;
        var (ingame, walk) = (Global.GameManager.IngameSetting, Global.AutoMoveManager);
        if (IsPressingActionButtons || IsPressingSkillButtons || _defendsItself && !ingame.IsFightOfQuest) _wasLed = _defendsItself = false;
        if (walk.IsAutoMove) (_wasLed, _defendsItself) = (true, false);
        var isKeptFromWork = walk.IsAutoMove && Global.AutoInteractManager.IsKeptFromWork || IsWornDownOnWay;
        var mayChange = _defendsItself || isKeptFromWork || _wasLed && !walk.IsAutoMove && ingame.AutoBattleMode == eAutoModeType.None;
        if (!mayChange || Global.UIManager.IsPlayerAddressed || IsHarassed == _defendsItself) _reasonSince = Clock.GameTime;
        else if (_defendsItself && Clock.GameTime - _reasonSince > SecondsOfPeace) Rest();
        else if (!_defendsItself && (isKeptFromWork || Clock.GameTime - _reasonSince > SecondsToTakeOver)) DefendItself();
    }

    private void DefendItself()
    {
        var (work, walk) = (Global.AutoInteractManager, Global.AutoMoveManager);
        _leftTask = work.Task > 0 ? work.Task : walk is { IsAutoMove: true, AutoMoveTargetType: AutoMoveManager.TargetType.Quest } ? walk.AutoMoveTargetId : 0;
        walk.StopAutoMove();
        UIQuestQuickWidget.FightOn();
        _defendsItself = true;
    }

    private void Rest()
    {
        _defendsItself = false;
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.None;
        if (_leftTask > 0) Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.WalkOnTo(_leftTask);
    }
}
