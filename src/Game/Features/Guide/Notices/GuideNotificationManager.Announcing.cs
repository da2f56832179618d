using System.Numerics;
using TBL.ContentsPopup;

namespace Game;

// When announcements come: not over a talk, a lesson or a fight, not while somebody is after the character, and not while it is on its way.
public sealed partial class GuideNotificationManager
{
    private const int Fight = QXComponent.AttackState | QXComponent.SkillState | QXComponent.SkillChargingState | QXComponent.DamageState
        | QXComponent.KnockbackState | QXComponent.DodgeState | QXComponent.DeathState;

    /// <summary>Who is so near and has a hold of the player will bite.</summary>
    private const float AtHisHeels = 15;

    /// <summary>There are pauses in a fight, too.</summary>
    private const double SecondsOfPeace = 3;

    /// <summary>Who strikes first may do so from here, and who has once struck comes after the character from so far.</summary>
    private const float Near = 6, Chase = 20;

    /// <summary>What the story has just shown is not to be talked over, and one piece of news is enough for a while.</summary>
    private const double SecondsAfterStory = 12, SecondsBetween = 40;

    private readonly Queue<Announcement> _announced = new();
    private double _peaceFrom, _nextFrom;
    private GuideNotifyContentsPopupData? _held;

    /// <summary>The last fight is over, and no blow has fallen since.</summary>
    public bool IsPeaceful => Clock.GameTime >= _peaceFrom;

    /// <summary>The player would not mind a window now.</summary>
    public bool IsQuiet => IsPeaceful && IsPlayerFree && !IsBeset;

    private static bool IsFighting =>
        OwnPlayer.Current is { } player && (player.IsOnState(Fight) || player.IsValidTarget && Global.GameManager.IngameSetting.IsAutoBattleMode()
            || player.Battle.FindHunter(AtHisHeels) is not null);

    /// <summary>Between two floors or rounds there is peace, but no time.</summary>
    private static bool IsPlayerFree =>
        Global.GameManager.IngameSetting.World.IsZone
        && !Global.IsTransitionScene && !Global.AutoMoveManager.IsAutoMove && !Global.QuestManager.IsTelling
        && Global.UIManager is { IsWorldInFront: true, IsWindowOpen: false, IsPlayerAddressed: false }
        && Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is not { IsPressingActionButtons: true }
        && Global.UIManager.FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop).Live() is not { IsOffering: true }
        && Global.UIManager.FindChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD).Live() is not { IsCelebrating: true };

    private static bool IsBeset
    {
        get
        {
            if (OwnPlayer.Current is not { } player || Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy) is not { } foes) return false;
            foreach (var foe in foes)
                if (foe && foe.IsActiveSceneObject() && !foe.Battle.IsDeathState && Vector3.Distance(foe.TF.Position, player.TF.Position) < ReachOf(foe, player)) return true;
            return false;
        }
    }

    private static float ReachOf(Commander foe, Player player) =>
        foe.TargetCharacter == player ? Chase : TBL.MonsterTable.Monster.Map_.GetValueOrDefault(foe.tableIDX) is { IsOffensive: true } ? Near : 0;

    private void Announce()
    {
        if (IsFighting) _peaceFrom = Clock.GameTime + SecondsOfPeace;
        if (Global.QuestManager.IsTelling) _nextFrom = Math.Max(_nextFrom, Clock.GameTime + SecondsAfterStory);
        if (_held is { } held && IsQuiet)
        {
            _held = null;
            held.OpenContentsPopup();
        }
        if (_announced.Count == 0 || Clock.GameTime < _nextFrom || !IsQuiet) return;
        if (_announced.Peek().Group.HideWorldType.Contains(Global.GameManager.IngameSetting.WorldType)) return;
        _nextFrom = Clock.GameTime + SecondsBetween;
        var (notice, group) = _announced.Dequeue();
        // Who could not be told where it opened may have read of it since.
        if (group.isPopup && notice.isNewNotification) RequestMoveContentsPopupProgressToHistoryAsync(notice.id, waits: true).LeaveRunning();
        else if (!group.isPopup && group.NonPopupMessagePopupID > 0) Global.UIManager.OpenMsgPopup(group.NonPopupMessagePopupID);
    }

    private readonly record struct Announcement(GuideNotifyContentsPopupData Notice, ContentsPopupGroup Group);
}
