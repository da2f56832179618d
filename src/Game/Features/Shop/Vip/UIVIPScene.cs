/*
 * Shows the player's VIP standing above a page for one level, which the arrows turn.
 * SetVipLevelInfo fills the standing from Own, while ShowPage fills the page with the effects from
 * VipEffects and the reward of its level, and remembers that level in _currentPageVipLevel. The
 * claim button works on the remembered level and asks the server. Events about level and points
 * keep the screen current between OnOpenComplete, which starts listening, and OnDestroyed, which
 * stops it.
 */
using System.Numerics;
using DB;
using Engine.Tweens;
using Engine.UI;
using TBL.RewardTable;
using TBL.VIP;
using UIExtension;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The VIP levels: what each gives, and the reward for reaching it.</summary>
public sealed partial class UIVIPScene : UIScene
{
    private const int Level = 67000003, Points = 67000005, Claim = 67000006, Claimed = 67000007, OutOfReach = 67000008, EarlierFirst = 13000003;
    private const float WayOfPage = 80;

    [Authored] private Image _vipImg = null!;
    [Authored] private TextGraphic _level = null!;
    [Authored] private TextGraphic _nextVipLevelText = null!;
    [Authored] private SceneObject _nextVipMaxLevelObj = null!;
    [Authored] private Slider _vipPointSlider = null!;
    [Authored] private TextGraphic _vipPointText = null!;
    [Authored] private Button _moveShopBtn = null!;
    [Authored] private TextGraphic _vipEffectTitleText = null!;
    [Authored] private ScrollView _effects = null!;
    [Authored] private SceneObject _noEffects = null!;
    [Authored] private RewardItemSlot[] _rewardItemSlots = [];
    [Authored] private Button _rewardBtn = null!;
    [Authored] private TextGraphic rewardBtnText = null!;
    [Authored] private Button _movePrevVipLevelBtn = null!;
    [Authored] private Button _moveNextVipLevelBtn = null!;
    [Authored] private TweenPosition _tweenPosition = null!;
    [Authored] private TweenAlpha _tweenAlpha = null!;

    private int _currentPageVipLevel;

    /// <summary>
    /// Read anew from the player's record at each use, so a refresh shows the present state without
    /// a copy kept here.
    /// </summary>
    private static DB.game.t_vip_info Own => RecordHost.Player.vipInfo;

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _moveShopBtn.OnClick.Set(static () => Global.UIManager.GetOrOpenUIScene<UIShopScene>()?.SelectGoods(eCostType.Cash));
        _rewardBtn.OnClick.Set(OnClickRewardBtn);
        _movePrevVipLevelBtn.OnClick.Set(() => TurnPage(-1));
        _moveNextVipLevelBtn.OnClick.Set(() => TurnPage(1));
        SetVipLevelInfo();
        ShowPage(Own.level);
        Listen(true);
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        base.OnDestroyed();
    }

    /// <summary>
    /// Null means that there is no such level. The callers rely on this to find both ends of the
    /// range: it hides the arrows and marks the highest level.
    /// </summary>
    private static VIPInfo? Find(int level) => VIPInfo.Map_.GetValueOrDefault((short)level);

    /// <summary>
    /// Subscribes and unsubscribes the same handlers, so a handler added here is also removed when
    /// the scene is destroyed. Without an event manager it does nothing.
    /// </summary>
    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, VIPLevelChanged, SetChangedVIPLevel);
        bus.Hear(on, VIPPointChanged, SetChangedVIPPoint);
    }

    /// <summary>
    /// A new level brings its own page to the front, whichever page was open. A change in points
    /// refreshes only the standing and leaves the page where the player turned it.
    /// </summary>
    private void SetChangedVIPLevel(object[] args)
    {
        SetVipLevelInfo();
        ShowPage(Own.level);
    }

    private void SetChangedVIPPoint(object[] args) => SetVipLevelInfo();

    private void SetVipLevelInfo()
    {
        var (own, next) = (Own, Find(Own.level + 1));
        _vipImg.ShowSprite(Global.UIManager.GetIconSprite(Find(own.level)?.LevelIconPath, true));
        _level.Text = TextExtension.GetText(Level, own.level);
        _nextVipLevelText.Show(next != null);
        _nextVipMaxLevelObj.Show(next == null);
        if (next != null) (_nextVipLevelText.Text, _nextVipLevelText.Color) = (TextExtension.GetText(Level, own.level + 1), Utility.HexToColor(next.VIPTextColor));
        (_vipPointSlider.Max, _vipPointSlider.Value) = next is { Payment: > 0 } ? (next.Payment, own.point) : (1, 1);
        // At the highest level there is no next Payment, so a dash stands for it and the slider
        // above is set to 1 of 1, which is full. A next Payment of 0 fills it too, which avoids a
        // range of zero.
        _vipPointText.Text = TextExtension.GetText(Points, own.point.ToString("n0"), next?.Payment.ToString("n0") ?? "-");
    }

    /// <summary>The new page comes in from the side of its arrow.</summary>
    private void TurnPage(int way)
    {
        ShowPage(_currentPageVipLevel + way);
        // The start lies 80 to the right for the next page (way 1) and 80 to the left for the
        // previous one (way -1).
        _tweenPosition.From = new Vector3(way * WayOfPage, 0, 0);
        foreach (var tween in (Tweener[])[_tweenPosition, _tweenAlpha])
        {
            // Rewinding first lets a second press during the movement start again from the new
            // side.
            tween.Rewind();
            tween.Play();
        }
    }

    private void ShowPage(int level)
    {
        // A level without a row leaves the page and _currentPageVipLevel as they were, so the
        // claim button keeps matching what is shown.
        if (Find(level) is not { } row) return;
        _currentPageVipLevel = level;
        (_vipEffectTitleText.Text, _vipEffectTitleText.Color) = (TextExtension.GetText(Level, level), Utility.HexToColor(row.VIPTextColor));
        using (var lines = new PooledRows<TextGraphic>(_effects.Content))
        {
            foreach (var effect in VipEffects.Of(level)) lines.Next().Text = effect;
            _noEffects.Show(lines.Count == 0);
        }
        _effects.VerticalPosition = 1;
        _movePrevVipLevelBtn.Show(Find(level - 1) != null);
        _moveNextVipLevelBtn.Show(Find(level + 1) != null);
        SetRewardInfo(row);
    }

    private void SetRewardInfo(VIPInfo row)
    {
        // Rewards are taken in order of level, and reward_count works as the next level to claim.
        // With a reward_count of 3, levels below 3 are taken, 3 is due, and 4 must wait.
        var isTaken = row.VIPLevel < Own.reward_count;
        // The level alone is not enough: the points must also cover the Payment of the row.
        var isReached = Own.level >= row.VIPLevel && Own.point >= row.Payment;
        _rewardItemSlots.Show(FixedReward.Map_.GetValueOrDefault(row.VIPAttainReward)?.Parts(
            RecordHost.Player.class_type, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Guardian) ?? []);
        foreach (var slot in _rewardItemSlots) slot.SetActivehighlightEffect(isTaken);
        // Out of reach goes before claimed, so a level that is not reached never reads as claimed.
        // The button can be pressed only in the remaining case.
        rewardBtnText.Text = TextExtension.GetText(!isReached ? OutOfReach : isTaken ? Claimed : Claim);
        _rewardBtn.Interactable = isReached && !isTaken;
    }

    private void OnClickRewardBtn()
    {
        if (Find(_currentPageVipLevel) is not { } row) return;
        // The button does not know the order of claims: a reached level above reward_count can
        // still be pressed, and is answered here with a message instead of a request.
        if (Own.reward_count < row.VIPLevel) Global.UIManager.OpenMsgPopup(EarlierFirst);
        else if (RecordHost.Player.CanReceiveReward(row.VIPAttainReward)) RequestReceiveReward(row).LeaveRunning();
    }

    private Task RequestReceiveReward(VIPInfo row) => Requests.Ask(server => server.VIPLevelReward((byte)row.VIPLevel), _ =>
    {
        Global.EventTriggerManager.TriggerEvent(VIPInfoChanged);
        Global.UIManager.FindChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD)?.SetVIPNoti();
        // The scene may be gone when the answer comes. The event and the HUD are updated
        // regardless, and only the scene's own slots and button depend on it still being there.
        if (this) SetRewardInfo(row);
    });
}
