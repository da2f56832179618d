/*
 * Runs the drawing side of the costume page: the two draw buttons, their prices, the daily free
 * draw and the requests to the server. A click goes through OnClick_GachaButton and TryGacha,
 * which either refuses, offers to buy missing tickets, or calls RequestBuyGacha. The reply ends in
 * GachaResult, which hands the reward to the result page together with callbacks for drawing again
 * and for closing. _freeGacha is set by CheckFreeGacha and read by prices and draws, so it has to
 * be renewed after a draw. _fixedResult carries a certain win from the reply to the closing of the
 * result page.
 */
using System.Globalization;
using DB;
using Engine.UI;
using MultiGame;
using OutGame;
using TBL.Costume;
using UIExtension;

namespace Game;

// One draw or ten: for tickets, or one for nothing once a day.
public sealed partial class UICostumeGachaPage
{
    private const int One = 1, Ten = 10;
    private const int FreeText = 2050080, FreeIn = 2050050, OwnsItAlready = 5500030;

    /// <summary>One draw, and ten.</summary>
    [Authored] private Button[] _gachaButtons = [];
    [Authored] private TextGraphic[] _gachaButtonTexts = [];
    [Authored] private Image[] _gachaButtonImages = [];
    [Authored] private SceneObject _freeDot = null!;
    [Authored] private Countdown _freeRefresh = null!;
    [Authored] private UICostumeGachaFixedResultPopup fixedResultPopup = null!;
    private Color defaultCostColor;
    private bool _freeGacha;

    /// <summary>The basket whose featured costume had to come, until the player has been told.</summary>
    private CostumeGatcha? _fixedResult;

    private void PrepareDraws()
    {
        // Must be read before ShowPrices first recolours the texts, or the debt colour could be
        // taken for the normal one.
        defaultCostColor = _gachaButtonTexts[0].Color;
        for (var i = 0; i < _gachaButtons.Length; i++)
        {
            // Declared inside the loop, so that each handler keeps its own number: 1 for the first
            // button, 10 for any other.
            var count = i == 0 ? One : Ten;
            _gachaButtons[i].OnClick.Set(() => OnClick_GachaButton(count));
        }
        fixedResultPopup.Show(false);
    }

    private void CheckFreeGacha()
    {
        _freeGacha = Player.CanFreeCostumeGacha(Kind);
        _freeRefresh.Show(!_freeGacha && _costumeGachaList.Count > 0);
        if (!_freeGacha && _costumeGachaList.Count > 0 && CostumeGatchaBasicInfo.Array_ is [var rules, ..])
        {
            // The next free draw is due one refresh time after the last. The method hands itself
            // to the countdown, so that the state is worked out anew when that calls back.
            var next = Player.character.last_free_costume_gacha_date + rules.FreeGatchaRefreshTime;
            if (next > NetworkDevice.Now) _freeRefresh.Show(next, new TimeTexts(Hours: FreeIn), CheckFreeGacha);
        }
        ShowPrices();
    }

    private void ShowPrices()
    {
        // Without a chosen basket, or without prizes for it, the player counts as holding no
        // tickets.
        var held = PrizesOf(Selected) is { } prizes ? Player.GetItemCountByStorage(prizes.GatchaTicketItemID) : 0;
        for (var i = 0; i < _gachaButtonTexts.Length; i++)
        {
            var count = i == 0 ? One : Ten;
            var isFree = _freeGacha && count == One;
            _gachaButtonTexts[i].Text = isFree ? TextExtension.GetText(FreeText) : count.ToString(CultureInfo.InvariantCulture);
            // With 3 tickets and no free draw, the price of one keeps its normal colour and the
            // price of ten turns to the debt colour. A free draw needs no tickets and applies to
            // the single draw alone.
            _gachaButtonTexts[i].Color = isFree || held >= count ? defaultCostColor : Palette.Debt;
            _gachaButtonImages[i].Show(!isFree);
            if (Ticket is { } goods) _gachaButtonImages[i].ShowSprite(IconOf(goods.GoodsItemID));
        }
        _freeDot.Show(_freeGacha);
    }

    private void OnClick_GachaButton(int count)
    {
        if (Selected is not { } basket) return;
        // When the featured costume is already owned, the draw is put behind a message and runs
        // from its callback.
        if (UICostumeGachaScene.IsOwned(_costumeId)) Screens.OpenMsgPopup(OwnsItAlready, null, () => TryGacha(basket, count));
        else TryGacha(basket, count);
    }

    /// <summary>Draws, or offers the tickets that are missing.</summary>
    private void TryGacha(CostumeGatcha basket, int count)
    {
        // A day may have ended while the last result was looked at.
        if (!IsOnOffer(basket)) return;
        // Worked out here and not taken from the button, because the result page also comes this
        // way to draw again.
        var isFree = _freeGacha && count == One;
        var held = PrizesOf(basket) is { } prizes ? Player.GetItemCountByStorage(prizes.GatchaTicketItemID) : 0;
        // The three ways exclude each other. With 3 tickets and a count of 10, the second offers
        // to buy the missing 7; a full inventory stops the draw here just when no ticket is held
        // and the draw is not free.
        if (!isFree && held == 0 && Player.CheckInventoryIsFull()) Screens.OpenMsgPopup(eSERVER_ERROR.NO_MORE_ITEM_SLOT);
        else if (!isFree && held < count) ShopPurchaseManager.InstantPurchase(Ticket?.ID ?? 0, count - held, OnbuyTicketCallBack);
        else RequestBuyGacha(basket, count, isFree).LeaveRunning();
    }

    private async Task RequestBuyGacha(CostumeGatcha basket, int count, bool isFree)
    {
        if (isFree)
        {
            await Requests.Ask(server => server.BuyCostumeGachaFree(basket.GatchaID), reply =>
            {
                GachaResult(basket, reply.out_reward_info);
                Tell(QXEventTriggerType.FreeCostumeGachaUpdate);
            });
        }
        else
        {
            await Requests.Ask(server => server.BuyCostumeGacha((short)count, basket.GatchaID), reply =>
            {
                // Has to be noted before GachaResult, since the result page gets a closing
                // callback that looks for it.
                if (reply.fixed_reward_info.costumeItems.Count > 0) _fixedResult = basket;
                GachaResult(basket, reply.out_reward_info);
            });
        }
        Tell(QXEventTriggerType.MakeCostumeUpdate);
    }

    private static void Tell(QXEventTriggerType what) => Global.EventTriggerManager.TriggerEvent(what);

    private void GachaResult(CostumeGatcha basket, RewardInfo reward)
    {
        // The callback keeps the basket that was drawn from, so drawing again does not depend on
        // what is selected by then.
        if (Screens.GetOrOpenUIScene<UICostumeGachaResultPage>() is { } page && PrizesOf(basket) is { } prizes)
            page.Init(reward, prizes.GatchaTicketItemID, count => TryGacha(basket, count), OpenFixedResultPopup);
        ShowBaskets();
        ShowTickets();
        ShowCertainty();
        // Comes after the draw has been answered, so that a used free draw disappears from button,
        // dot and countdown.
        CheckFreeGacha();
    }

    /// <summary>The result has been seen: now the player hears that the costume had to come.</summary>
    private void OpenFixedResultPopup()
    {
        if (_fixedResult is not { } basket) return;
        // Cleared before the popup opens, so that closing a later result does not announce the
        // same costume twice.
        _fixedResult = null;
        fixedResultPopup.Show(true);
        fixedResultPopup.SetData(basket.FixedCounts, FeaturedOf(basket));
    }

    private void OnbuyTicketCallBack(int buyItemCount)
    {
        // The purchase answers through a callback, so the page itself is tested before any of its
        // widgets are touched.
        if (!this) return;
        Refresh();
        // Tickets may have been bought from the result page, which keeps its own figures for stock
        // and cost and needs them renewed too.
        if (Screens.GetCurScene() is not UICostumeGachaResultPage page) return;
        page.SetPlayerInfo();
        page.SetCostInfo();
    }
}
