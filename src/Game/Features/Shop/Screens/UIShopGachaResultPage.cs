/*
 * Shows the results of a draw one slot after another and offers the same purchase again.
 * Initialize turns the rewards into fill actions in _drawn, sets up the buttons and starts
 * Present, which uncovers the slots by index. SetLocked keeps the flag and the button group in
 * step, so that confirming has no effect halfway through. RestoreFromForceHidden finishes an
 * interrupted presentation by uncovering everything at once.
 */
using System.Collections;
using System.Numerics;
using DB;
using DB.game;
using Engine.Tweens;
using Engine.UI;
using OutGame;

namespace Game;

/// <summary>What was drawn, one after the other, and the way to draw once more.</summary>
public sealed partial class UIShopGachaResultPage : UIScene
{
    private const float SecondsBetween = 0.25f, SecondsWhenSkipped = 0.2f, SpringSeconds = 0.3f, SmallScale = 0.3f;

    [Authored] private Transform _itemRewardsParent = null!;
    [Authored] private UISound _springSound = null!;
    [Authored] private Button _confirmBtn = null!;
    [Authored] private ShopPrice _repurchaseBtn = null!;
    [Authored] private SceneObject _again = null!;
    [Authored] private CanvasGroup _buttons = null!;
    [Authored] private UIGoods _playerGoods = null!;
    [Authored] private TextGraphic _inventoryCountTxt = null!;

    /// <summary>
    /// One fill action for each slot, in the order shown: items, costumes, consumables, then
    /// guardians with the bonus last. Keeping actions lets rewards of different types share one
    /// list.
    /// </summary>
    private readonly List<Action<RewardItemSlot>> _drawn = [];

    /// <summary>True while the draw is being shown.</summary>
    private bool _isPurchaseLocked;

    /// <summary>Buys the same once more.</summary>
    public Action<ShopProductData>? repurchaseCallback { get; set; }

    public void Initialize(ShopProductData product, RewardInfo things, ShopGuardianGachaInfo guardians)
    {
        var player = RecordHost.Player;
        _drawn.Clear();
        foreach (var item in things.items ?? []) _drawn.Add(slot => slot.SetRewardItemSlot(item));
        foreach (var item in things.costumeItems ?? []) _drawn.Add(slot => slot.SetRewardItemSlot(item));
        foreach (var item in things.consumeItems ?? []) _drawn.Add(slot => slot.SetRewardItemSlot(item));
        // Only uids found in the player's guardianList get a slot, so the records must hold the
        // new guardians before Initialize runs.
        foreach (var uid in (guardians.GuardianUIDList ?? []).Append(guardians.BonusGuardianUID))
            if (player.guardianList.Find(guardian => guardian.guardian_uid == uid) is { } guardian) _drawn.Add(slot => slot.SetRewardGuardianSlot(guardian.id, 1));
        _confirmBtn.OnClick.Set(OnClick_Confirm);
        // The callback is read when the button is pressed, so it may also be set after Initialize.
        _repurchaseBtn.Show(product, product.purchaseCount, () => repurchaseCallback.SafeDispatch(product));
        var hasMore = ShopPurchaseManager.IsWithinLimit(product);
        _repurchaseBtn.Show(hasMore);
        _again.Show(hasMore);
        _playerGoods.Init(product.useCostType);
        _playerGoods.Show(true);
        var hasGuardians = guardians.GuardianUIDList is { Count: > 0 };
        _inventoryCountTxt.Text = hasGuardians ? $"{player.guardianList.Count} / {player.guardianInfo.MaxInventoryCount}" : $"{player.UsedRoom} / {player.character.MaxInventoryCount}";
        // Drawing again can call Initialize on a page that is still open. An older Present left
        // running would fill the same slots from the new list.
        StopAllRoutines();
        StartRoutine(Present());
    }

    public void OnClick_Confirm()
    {
        if (!_isPurchaseLocked) Global.UIManager.CloseScene(false, true);
    }

    /// <summary>While another screen lay over it, the presentation stood still, and would not go on.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        // Slots already uncovered are filled again and not added twice, since Uncover finds them
        // by index.
        for (var i = 0; i < _drawn.Count; i++) Uncover(i);
        SetLocked(false);
    }

    private IEnumerator Present()
    {
        SetLocked(true);
        // No row is taken from the pool here, because Uncover picks the slots by index and shows
        // them itself.
        using (new PooledRows<RewardItemSlot>(_itemRewardsParent)) { }
        if (PlayerPrefsEx.IsSkipGacha)
        {
            for (var i = 0; i < _drawn.Count; i++) SpringUp(Uncover(i));
            yield return Wait.Seconds(SecondsWhenSkipped);
        }
        else
        {
            // The wait comes before each slot and once more at the end: ten rewards take 10 × 0.25
            // + 0.25 = 2.75 seconds until the buttons unlock.
            for (var i = 0; i < _drawn.Count; i++)
            {
                yield return Wait.Seconds(SecondsBetween);
                SpringUp(Uncover(i));
            }
            yield return Wait.Seconds(SecondsBetween);
        }
        SetLocked(false);
    }

    private RewardItemSlot Uncover(int index)
    {
        // Uses the slot at that index, or copies the first one when there are too few: with 3
        // children, index 3 makes a fourth. The parent must therefore have at least one child, and
        // indices should rise without gaps.
        var slot = index < _itemRewardsParent.ChildCount
            ? _itemRewardsParent.GetChild(index).GetComponent<RewardItemSlot>()!
            : _itemRewardsParent.GetChild(0).GetComponent<RewardItemSlot>()!.Copy(_itemRewardsParent);
        _drawn[index](slot);
        slot.Show(true);
        return slot;
    }

    private void SpringUp(RewardItemSlot slot)
    {
        slot.Transform.LocalScale = Vector3.One * SmallScale;
        // OutBack runs a little past full size before it settles, which gives the spring.
        TweenScale.Begin(slot.Owner, SpringSeconds, Vector3.One).Ease = Ease.OutBack;
        _springSound.PlaySound();
    }

    private void SetLocked(bool isLocked)
    {
        _isPurchaseLocked = isLocked;
        _buttons.Interactable = !isLocked;
    }
}
