/*
 * Presents the guardians of a purchase: a basket first, then a table of cards. Initialize looks up
 * the guardians, resets the buttons and starts the basket, whose opening calls Deal. From then on
 * the cards report each change to OnChange_CardState, which works out all buttons anew from
 * _isOpen and the state of the cards. A player who skips gets the basket opened at once, no
 * roulettes and cards that turn by themselves. Closing and buying again are offered once the cards
 * are finished.
 */
using DB.game;
using Engine.UI;
using Maths;
using OutGame;
using System.Collections;
using TBL.ClientOnlyTable;
using TBL.Shop;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Who came out of the baskets that the shop sold: card by card, or at once for who likes it so.</summary>
public sealed partial class UIGuardianGachaResultScene : UIScene
{
    /// <summary>
    /// RoomText is a message number. WholeChance is the scale of DirectionOnProb, and Eleven the
    /// size of a draw whose best guardian is moved to the end.
    /// </summary>
    private const int RoomText = 150028, WholeChance = 10_000, Eleven = 11;
    private const float SecondsBetween = 0.2f;

    /// <summary>Up to which level of quality guardians count as ordinary.</summary>
    [Authored] private int _lowCardQaulityLevel = 1;
    [Authored] private GuardianBasket _basket = null!;
    [Authored] private GuardianCardTable _cards = null!;
    [Authored] private UIGoods _playerGoods = null!;
    [Authored] private TextGraphic _txtInventoryCount = null!;
    [Authored] private Button _btnBoxSkip = null!;
    [Authored] private Button _btnAllOpenCard = null!;
    [Authored] private Button _btnLowQaulityOepn = null!;
    [Authored] private Button _btnClose = null!;
    [Authored] private ShopPrice _btnRepurchase = null!;

    private ShopProductData _product = null!;
    /// <summary>
    /// True once the basket has opened and the cards are being dealt; Initialize takes it back for
    /// the next purchase.
    /// </summary>
    private bool _isOpen;

    /// <summary>Buys the same once more.</summary>
    public Action<ShopProductData>? onRetryGuardianGachaCallback { get; set; }

    private static PCTables Player => DB.RecordHost.Player;

    /// <summary>May be called again for the next purchase.</summary>
    public void Initialize(ShopProductData shopProductData, GachaShop basket, ShopGuardianGachaInfo guardianGachaInfo)
    {
        _product = shopProductData;
        var guardians = CreateGuardianList(guardianGachaInfo);
        // Null if the table has no such row; IsUpgrade is then false.
        var staging = Array.Find(GuardianGachaDirection.Array_, static row => row.GuardianDirection == eGuardianDirectionType.Gacha);
        // Who does not want to wait sees no roulettes, either.
        IReadOnlyCollection<int> groups = PlayerPrefsEx.IsSkipGacha ? [] : GuardianGacha.Map_.GetValueOrDefault(basket.GatchaRandomGroup)?.getGaurdianRandomGroupIdSet.ToArray() ?? [];
        _playerGoods.Init(_product.useCostType);
        _playerGoods.Show(true);
        _txtInventoryCount.SetText(RoomText, Player.guardianList.Count, Player.guardianInfo.MaxInventoryCount);
        _btnBoxSkip.Offer(!PlayerPrefsEx.IsSkipGacha, _basket.Open);
        _btnAllOpenCard.OnClick.Set(_cards.Skip);
        _btnLowQaulityOepn.OnClick.Set(OpenOrdinary);
        _btnClose.OnClick.Set(OnClick_Close);
        // Must be false before OnChange_CardState runs, or the finished cards of the last purchase
        // would bring back its buttons.
        _isOpen = false;
        _cards.Show(false);
        OnChange_CardState();
        _basket.Play(IsUpgrade(staging, guardians), () => Deal(guardians, staging, groups));
        // Has to follow Play, since the basket opens only after Play has given it a callback. Deal
        // thus runs before Initialize returns.
        if (PlayerPrefsEx.IsSkipGacha) _basket.Open();
    }

    /// <summary>Nobody leaves before he has seen them all.</summary>
    public void OnEvent_BackButton()
    {
        if (_isOpen && _cards.IsFinished) OnClick_Close();
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
    }

    /// <summary>In the order in which they were drawn; of eleven the best comes last.</summary>
    internal static List<GuardianRow> CreateGuardianList(ShopGuardianGachaInfo info)
    {
        // The bonus goes to the end, and a uid that the player's list does not hold drops out. The
        // count below is taken after that, so ten found and one missing stay in their order.
        var guardians = (info.GuardianUIDList ?? []).Append(info.BonusGuardianUID)
            .Select(static uid => Player.guardianList.Find(guardian => guardian.guardian_uid == uid)?.tblGuardian).OfType<GuardianRow>().ToList();
        if (guardians.Count != Eleven) return guardians;
        // A swap, not a sort: with the best at index 3, he goes to index 10 and the last one takes
        // index 3. Among equals the first counts as the best.
        var best = guardians.IndexOf(guardians.MaxBy(static guardian => guardian.Quality)!);
        (guardians[best], guardians[^1]) = (guardians[^1], guardians[best]);
        return guardians;
    }

    /// <summary>
    /// Tells whether the basket hints at somebody great. Quality must lie above DirectionOnOver,
    /// not just reach it, and the dice are thrown only if such a guardian is there. The hint may
    /// therefore be missing although one is inside, but it never appears without one.
    /// </summary>
    private static bool IsUpgrade(GuardianGachaDirection? staging, List<GuardianRow> guardians) =>
        staging is not null && guardians.Exists(guardian => guardian.Quality > staging.DirectionOnOver) && Dice.Range(0, WholeChance + 1) < staging.DirectionOnProb;

    private void Deal(List<GuardianRow> guardians, GuardianGachaDirection? staging, IReadOnlyCollection<int> groups)
    {
        // Set before the cards are dealt, so that a change they report already finds the basket
        // open.
        _isOpen = true;
        _cards.Show(true);
        _cards.onChangeCardStateCallback = OnChange_CardState;
        // Each card gets the same staging and groups; for a player who skips, the groups are
        // empty.
        _cards.Deal(guardians, _ => (staging, groups));
        if (PlayerPrefsEx.IsSkipGacha) StartRoutine(AutoCardOpen());
    }

    private void OnChange_CardState()
    {
        var isFinished = _isOpen && _cards.IsFinished;
        _btnBoxSkip.Show(!_isOpen);
        _btnAllOpenCard.Show(_isOpen && _cards.CanSkip);
        // Goes away once no ordinary card lies face down any more.
        _btnLowQaulityOepn.Show(_isOpen && _cards.Cards.Any(IsOrdinary));
        _btnClose.Show(isFinished);
        _btnRepurchase.Show(isFinished && ShopPurchaseManager.IsWithinLimit(_product));
        // A button takes on its colours as it first appears, and the price comes after them.
        if (isFinished) _btnRepurchase.Show(_product, _product.purchaseCount, () => onRetryGuardianGachaCallback.SafeDispatch(_product));
    }

    private bool IsOrdinary(GuardianCard card) => card.cardState == GuardianCard.CardState.Back && card.qualityLevel <= _lowCardQaulityLevel;

    private void OpenOrdinary()
    {
        // Gathered into an array first, because OpenCard may change the very state that IsOrdinary
        // filters by.
        foreach (var card in _cards.Cards.Where(IsOrdinary).ToArray()) card.OpenCard();
    }

    private IEnumerator AutoCardOpen()
    {
        var opened = 0;
        foreach (var card in _cards.Cards.ToArray())
        {
            // Waits before the first card of each pair, so they turn two by two: eleven cards take
            // six waits, 1.2 seconds in all.
            if (opened++ % 2 == 0) yield return Wait.RealSeconds(SecondsBetween);
            card.OpenCard();
        }
    }

    private static void OnClick_Close() => Global.UIManager.CloseScene(false, true);
}
