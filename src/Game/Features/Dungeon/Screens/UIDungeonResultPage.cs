/*
 * Fills the result page from one BattleResultData. Show stores it first, because IsVictory and the
 * steps that follow read the field and not the argument. OnCreated has by then found the animator
 * and held it still, so that Show alone decides which clip starts. The ranked players and their
 * common damage total go to the slots by index, and the message about a first victory is opened
 * last, once the page is filled.
 */
using Engine.UI;
using MultiGame;
using TBL.DungeonTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>How a dungeon or a raid ended: who did what, and what it brought. After a while it leaves by itself.</summary>
public sealed partial class UIDungeonResultPage : UIScene
{
    private const int FirstVictory = 2000215;

    [Authored] private string successAnimStateName = "Anim_DungeonResult_Victory";
    [Authored] private string defeatAnimStateName = "Anim_DungeonResult_Defeat";
    [Authored] private TextGraphic VictoryDungeonName = null!;
    [Authored] private TextGraphic DefeatDungeonName = null!;
    [Authored] private UIGridAndScrollView playerGridAndScrollView = null!;

    /// <summary>Tells whoever has lost alone how he need not be.</summary>
    [Authored] private SceneObject _aloneHint = null!;

    private Animator? _animator;
    private BattleResultData _resultData = null!;
    private List<GameResultStat> _stats = [];
    private long _totalDamage;
    private DungeonGameManager? _dungeonGameMgr;

    /// <summary>
    /// Reads _resultData, which is null until Show has stored a result, so it must not be asked
    /// earlier.
    /// </summary>
    private bool IsVictory => _resultData.GameResult == eGameResult.GameResult_Win;

    public void Show(BattleResultData? resultData)
    {
        if (resultData is null) return;
        (_resultData, _isRemainTimeExpired) = (resultData, false);
        _dungeonGameMgr = Level.Instance.Live()?.GetGameMgr<DungeonGameManager>();
        InitListener();
        (IsVictory ? VictoryDungeonName : DefeatDungeonName).Text = _dungeonGameMgr.Live()?.GetDungeonName() ?? "";
        InitPlayers();
        InitClearRewards();
        InitDropReward();
        if (_animator)
        {
            _animator.Enabled = true;
            _animator.Play(Maths.TextHash.Of(IsVictory ? successAnimStateName : defeatAnimStateName));
        }
        TellFirstVictory();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _animator = Owner.GetComponentInChildren<Animator>(includeInactive: true);
        // Held still so that no default state plays before Show picks the clip.
        if (_animator) _animator.Enabled = false;
    }

    private void InitPlayers()
    {
        _stats = [.. _resultData.stats ?? []];
        _stats.SortStably(static (a, b) => a.rank.CompareTo(b.rank));
        // Each value is widened before it is added: two players with 1,500,000,000 each make
        // 3,000,000,000, which an int could not hold.
        _totalDamage = _stats.Sum(static stat => (long)stat.TotalDamage);
        var own = OwnPlayer.Current?.NetworkSceneId ?? -1;
        // The slots look into _stats by index, so the list must be sorted and the total ready
        // before Refresh.
        playerGridAndScrollView.Init((slot, index) => slot.GetComponentInChildren<PlayerInfoSlot>()?.SetData(_stats[index], own, _totalDamage));
        playerGridAndScrollView.Refresh(_stats.Count);
        // A dungeon missing from the table yields null, fails the pattern and keeps the hint
        // hidden, just as a story dungeon does.
        _aloneHint.Show(!IsVictory && _stats.Count == 1 && DungeonInfo.Map_.GetValueOrDefault(Global.GameManager.IngameSetting.IngameID) is { IsStoryMode: false });
    }

    /// <summary>Whoever came alone reads whom he has beaten for the first time.</summary>
    private void TellFirstVictory()
    {
        // Comparing with true makes a missing reward list count as no first clear.
        if (_dungeonGameMgr == null || !_dungeonGameMgr.IsQuickStart() || _resultData.rewardInfo?.Exists(static reward => reward.rewardType == eRewardReasonType.DungeonFirstClear) != true) return;
        if (DungeonInfo.Map_.TryGetValue(Global.GameManager.IngameSetting.IngameID, out var dungeon) && MonsterRow.Map_.TryGetValue(dungeon.BossID, out var boss))
            Global.UIManager.OpenMsgPopup(FirstVictory, null, null, TextExtension.GetText(boss.Name));
    }
}
