/*
 * Reveals the result of a draw with an effect, a sound and a short wait, and then lets the player
 * confirm or draw as many again. Init stores the callbacks, counts the things and starts the
 * routine StartGachaResult, which fills the slots, plays the animation and ends in Unlock. The
 * effect is built once and kept for later results. _itemCount decides the animation, the price
 * shown and the number passed to the repurchase callback. Confirming closes the scene first and
 * then calls the closing callback.
 */
using System.Collections;
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using OutGame;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Shows what was drawn, and offers to draw as often again.</summary>
public sealed partial class UICostumeGachaResultPage : UIScene
{
    private static readonly int s_one = TextHash.Of("Anim_CostumeGacha_01"), s_many = TextHash.Of("Anim_CostumeGacha_10");

    /// <summary>What the player can use once all has been shown.</summary>
    [Authored] private SceneObject _uiObject = null!;
    [Authored] private Button _confirmBtn = null!;
    [Authored] private Button _repurchaseBtn = null!;
    [Authored] private Image _costIconImg = null!;
    [Authored] private TextGraphic _costValueText = null!;
    [Authored] private Image _playerGoodsIconImg = null!;
    [Authored] private TextGraphic _playerGoodsValueText = null!;
    [Authored] private TextGraphic _inventoryCountText = null!;
    [Authored] private AudioSource? _soundGachaOne;
    [Authored] private AudioSource? _soundGachaTen;

    /// <summary>Has an animator and places for the things.</summary>
    [Authored] private SceneObject? _gachaFxPrefab;
    [Authored] private Transform _gachaFxPlace = null!;

    /// <summary>Seconds until the player can go on.</summary>
    [Authored] private float uiDelayTime = 2;

    /// <summary>
    /// Made from the prefab at the first reveal and used again as long as it lives.
    /// </summary>
    private SceneObject? _gachaFx;
    private ItemSlot[] _itemSlots = [];
    /// <summary>
    /// Things in the latest result, costumes included. It is also the number of tickets shown as
    /// the cost of the next go.
    /// </summary>
    private int _itemCount;
    private int _costItemID;
    /// <summary>
    /// Starts as true and is cleared by Unlock; until then confirm, back and repurchase do nothing.
    /// </summary>
    private bool _isPurchaseLocked = true;
    private Action<int>? _repurchaseCallback;
    private Action? _closeCallback;
    private Color _defaultCostColor = Color.White;

    private static PCTables Player => RecordHost.Player;

    private static UIManager Screens => Global.UIManager;

    /// <summary>
    /// One thing or none takes the single animation, two or more the one for many.
    /// </summary>
    private int Reveal => _itemCount < 2 ? s_one : s_many;

    /// <summary>May be called again for the next result.</summary>
    /// <param name="costItemID">The ticket that a draw takes.</param>
    /// <param name="repurchaseCallback">Draws so many more.</param>
    public void Init(RewardInfo? rewardInfo, int costItemID, Action<int> repurchaseCallback, Action closeCallback)
    {
        _costItemID = costItemID;
        if (rewardInfo is null)
        {
            // Leaves before the callbacks are replaced or a reveal is started.
            Screens.CloseScene(false, true);
            return;
        }
        (_repurchaseCallback, _closeCallback) = (repurchaseCallback, closeCallback);
        _uiObject.SetActive(false);
        // Eight other things and two costumes make 10. SetCostInfo and StartGachaResult both read
        // this, so it is set before them.
        _itemCount = rewardInfo.consumeItems.Count + rewardInfo.costumeItems.Count;
        SetCostInfo();
        SetPlayerInfo();
        // An earlier reveal may still be waiting, and its Unlock would bring up the buttons in the
        // middle of the new one.
        StopAllRoutines();
        StartRoutine(StartGachaResult(rewardInfo));
    }

    public void SetCostInfo()
    {
        ShowIcon(_costIconImg);
        _costValueText.Text = _itemCount.ToString("n0", CultureInfo.InvariantCulture);
        // The cost turns to the debt colour when fewer tickets are left than the same number of
        // draws would take.
        _costValueText.Color = Player.GetItemCountByStorage(_costItemID) < _itemCount ? Palette.Debt : _defaultCostColor;
    }

    public void SetPlayerInfo()
    {
        ShowIcon(_playerGoodsIconImg);
        _playerGoodsValueText.Text = Player.GetItemCountByStorage(_costItemID).ToString("n0", CultureInfo.InvariantCulture);
        _inventoryCountText.Text = $"{Player.UsedRoom}/{Player.character.MaxInventoryCount}";
    }

    public void OnEvent_BackButton()
    {
        if (!_isPurchaseLocked) OnClick_Confirm();
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        SetCostInfo();
        SetPlayerInfo();
        // Hidden, the effect has forgotten how many things it shows.
        if (_gachaFx.Live()?.GetComponentInChildren<Animator>().Live() is { } animator) animator.Play(Reveal);
        // Nothing else would end what another screen has interrupted.
        Unlock();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _defaultCostColor = _costValueText.Color;
        // Paired with GetCameraStick in OnCloseComplete; a change to one needs the other.
        Screens.ReleaseCameraStick();
        // Goes through the back handler rather than straight to OnClick_Confirm, so that the lock
        // holds for both.
        _confirmBtn.OnClick.Set(OnEvent_BackButton);
        _repurchaseBtn.OnClick.Set(() =>
        {
            // Callback and count are read at the click, so a later Init takes effect without
            // setting the handler again.
            if (!_isPurchaseLocked) _repurchaseCallback?.Invoke(_itemCount);
        });
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Screens.GetCameraStick();
    }

    private void OnClick_Confirm()
    {
        // The scene closes before the callback runs, because the callback may open a popup on the
        // page underneath.
        Screens.CloseScene(false, true);
        _closeCallback?.Invoke();
    }

    private void ShowIcon(Image place)
    {
        if (Item.Map_.TryGetValue(_costItemID, out var ticket)) place.ShowSprite(Screens.GetIconSprite(ticket.IconName, true));
    }

    private IEnumerator StartGachaResult(RewardInfo rewardInfo)
    {
        if (_gachaFx == null && _gachaFxPrefab) _gachaFx = _gachaFxPrefab.Copy(_gachaFxPlace);
        // Without a living effect or an animator the whole reveal is skipped, the wait included,
        // and the routine goes straight to Unlock.
        if (_gachaFx.Live()?.GetComponentInChildren<Animator>(includeInactive: true).Live() is { } animator)
        {
            // Inactive slots are gathered too, since SetReward switches their places off and on,
            // and a slot hidden for a single draw is needed again for ten.
            _itemSlots = [.. _gachaFx!.GetComponentsInChildren<ItemSlot>(includeInactive: true)];
            // The slots are filled before the animation starts, so that it does not reveal what
            // the last result left in them.
            SetReward(rewardInfo);
            animator.Play(Reveal);
            Global.SoundManager.UISoundPlay(_itemCount > 1 ? _soundGachaTen : _soundGachaOne);
            yield return Wait.Seconds(uiDelayTime);
        }
        // Whatever was missing, the player can go on.
        Unlock();
    }

    private void Unlock()
    {
        _uiObject.SetActive(true);
        _isPurchaseLocked = false;
    }

    /// <summary>Costumes turn up among the other things, but never first.</summary>
    private void SetReward(RewardInfo rewardInfo)
    {
        // The effect moves the slots within their places.
        for (var i = 0; i < _itemSlots.Length; i++) _itemSlots[i].Transform.Parent!.Owner.SetActive(i < Math.Max(1, _itemCount));
        // Chosen before anything is placed, because the other things have to step over these
        // places.
        var costumes = DrawPlaces(rewardInfo.costumeItems.Count, _itemCount, new Random((int)NetworkDevice.Now.Ticks));
        var place = 0;
        // With 10 things and costumes on places 4 and 7, the other eight go in order to 0 to 3, 5,
        // 6, 8 and 9.
        foreach (var item in rewardInfo.consumeItems)
        {
            while (costumes.Contains(place)) place++;
            // The place moves on even when there is no slot for it; things beyond the last slot
            // are not shown.
            if (SlotAt(place++) is { } slot) slot.SetItemSloatData(item, false, OnClickItemSlot, eSlotState.eSubItem, showItemName: true);
        }
        foreach (var (index, item) in rewardInfo.costumeItems.Index())
            if (SlotAt(costumes[index]) is { } slot) slot.SetItemSloatData(item, false, OnClickItemSlot, true, eSlotState.eMainItem, showItemStack: true);
    }

    /// <summary>Different places for so many costumes, the first one only when no other is left.</summary>
    internal static List<int> DrawPlaces(int costumes, int all, Random random)
    {
        // Needs costumes to be no more than all, or the places would run out. SetReward keeps to
        // this, as its total includes the costumes.
        var free = Enumerable.Range(0, all).ToList();
        var drawn = new List<int>(costumes);
        while (drawn.Count < costumes)
        {
            // Index 0 is left out while there is a choice, so place 0 stays at the front of the
            // list until it is the last one. One costume among one thing gets place 0; three among
            // three get 1 and 2 in either order, then 0.
            var index = free.Count > 1 ? random.Next(1, free.Count) : 0;
            drawn.Add(free[index]);
            free.RemoveAt(index);
        }
        return drawn;
    }

    private ItemSlot? SlotAt(int place) => place < _itemSlots.Length ? _itemSlots[place] : null;

    private static void OnClickItemSlot(ItemSlot slot, bool isOn) => Screens.OpenItemTooltip(slot.Transform.Position, slot.GetItemID());
}
