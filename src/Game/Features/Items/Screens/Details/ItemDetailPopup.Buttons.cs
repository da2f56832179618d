/*
 * Chooses the buttons for the item in the panel. ClearButtons empties the row, one of the OfferFor
 * methods fills it, and ShowButtons reveals the bar if anything was offered. They all go through
 * Offer, which takes the first hidden button, so the order of the calls is the order in btnArray.
 * Whether a button is taken is recorded only in its active state.
 */
using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

// Which buttons an item gets, and when they do nothing but say why.
public sealed partial class ItemDetailPopup
{
    private const int Enchant = 60060120, NoEnchant = 60060140, Options = 60060110, NoOptions = 60060130;
    private const int ChangeSockets = 60060090, SetGems = 60060100, NoSockets = 60060150, NoGems = 60060160;
    private const int Wear = 110114, OtherClass = 60060170, TakeOff = 101070, TakeApart = 101080, Sell = 110044, NotForSale = 60061010;

    [Authored] private SceneObject bottomBtns = null!;
    [Authored] private Button[] btnArray = [];
    [Authored] private TextGraphic[] btnTextArray = [];
    private Action<ItemUid, int>? _onClickcustomFunctionCallback;

    /// <summary>Adds a button of the caller, after the item was set.</summary>
    public void ShowCustomFunctionButton(int txtId, Action<ItemUid, int> onClickCustomFunctionCallback)
    {
        _onClickcustomFunctionCallback = onClickCustomFunctionCallback;
        // ShowButtons may have left the bar hidden because the item itself offered nothing.
        bottomBtns.Show(true);
        _isSizeStale = true;
        Offer(txtId, () => _onClickcustomFunctionCallback?.Invoke(_itemuID, itemSlot.GetItemID()), isMain: true);
    }

    /// <summary>Presses the main button, unless it only says why not.</summary>
    public void DoMainDeed()
    {
        // Buttons keep their own active state while the bar is hidden, so without this check an
        // unseen one could be pressed.
        if (!bottomBtns.ActiveSelf) return;
        var main = Array.Find(btnArray, static button => button.Owner.ActiveSelf && button.Interactable && button.GetComponent<ButtonLook>()!.Kind == ButtonKind.Main);
        if (main.Live() is not { } found) return;
        found.GetComponent<UISound>().Live()?.PlaySound();
        found.OnClick.Invoke();
    }

    /// <summary>
    /// None as the class means that any class may wear it.
    /// </summary>
    private static bool IsForPlayer(eCharacterClassType wearer) => wearer == eCharacterClassType.None || wearer == RecordHost.Player.class_type;

    private void OfferForPiece(t_equip_item piece, bool isWorn, bool showForge)
    {
        var hasForge = showForge && Global.UIManager.IsDrawn(nameof(UIForgePage));
        // A worn piece has nothing but forge buttons, so without the forge it gets none.
        if (isWorn && !hasForge) return;
        if (isWorn)
        {
            OfferOptions(piece);
            OfferEnchant(piece);
            OfferOr(piece.IsExistsSocket(), ChangeSockets, OnGemSocketChange, NoSockets);
            OfferOr(piece.IsExistsSocket(), SetGems, OnGemEquip, NoGems);
            return;
        }
        // An unworn piece fills the row in this order: enchant, wear, sell, options. Without the
        // forge, wear comes first and sell second.
        if (hasForge) OfferEnchant(piece);
        OfferOr(piece.tbl_equip is { } row && IsForPlayer(row.EquipClassType), Wear, OnEquipButton, OtherClass, isMain: true);
        // A locked one says so at a press, and may be unlocked while the panel is open.
        OfferOr(piece.tbl_item is { IsSell: true } || !showForge, Sell, OnClickSellEquipBtn, NotForSale);
        if (hasForge) OfferOptions(piece);
    }

    private void OfferForCostume(t_costume_equip_item costume, bool isWorn)
    {
        if (isWorn)
        {
            Offer(TakeOff, OnClickCostumeUnEquipBtn);
            return;
        }
        Offer(TakeApart, OnClickCostumeDismantleBtn);
        OfferOr(IsForPlayer(costume.GetEquipCharacter()), Wear, OnClickCostumeEquipBtn, OtherClass, isMain: true);
    }

    private void OfferForConsumable(t_consume_item item)
    {
        OfferOr(item.GetIsSell(), Sell, OnClickSellConsumeBtn, NotForSale);
        OfferUse(item);
    }

    /// <summary>Not for a piece without attempts that has had them back as often as it may.</summary>
    private void OfferEnchant(t_equip_item piece)
    {
        // Either tries or resets must be left. With 5 of 5 tries used and 1 of 2 resets taken it
        // still passes; at 2 of 2 it does not. Without an enchant group the first comparison is
        // false, and the resets alone decide.
        var hasAttempts = piece.enchant_count < piece.tblItemEnchantGroup?.MaxEnchantTryCount || piece.enchant_try_max_count_reset_count < piece.GetEnchantResetCount();
        OfferOr(hasAttempts && piece.IsPossibleEnchant(), Enchant, OnEnchant, NoEnchant);
    }

    private void OfferOptions(t_equip_item piece)
    {
        if (piece.tbl_equip is not { } row) return;
        // A value of 0 or less is a closed line, so 12, 0, 7 has one. This matters only if the row
        // does not allow changing options, since UseOptionChange passes whatever the lines hold.
        var hasClosedLine = Array.Exists(piece.option_open_value_id, option => option <= 0);
        OfferOr(piece.IsPossibleOpenOption() && (row.UseOptionChange || (!row.UseOptionOpen && hasClosedLine)), Options, OnOptionOpen, NoOptions);
    }

    /// <summary>
    /// The impossible case drops the action and the main look together, so the reason stands on a
    /// button that cannot be pressed and that DoMainDeed passes over.
    /// </summary>
    private void OfferOr(bool isPossible, int text, Action onTap, int reason, bool isMain = false) =>
        Offer(isPossible ? text : reason, isPossible ? onTap : null, isMain && isPossible);

    /// <summary>Takes the next free button; without one, nothing happens.</summary>
    /// <param name="onTap">None for a button that only says why not.</param>
    private void Offer(int text, Action? onTap, bool isMain = false)
    {
        // With buttons 0 and 1 shown, the next offer takes 2. Anything still shown from an earlier
        // item would count as taken, so ClearButtons must run before a new one is offered.
        var free = Array.FindIndex(btnArray, button => !button.Owner.ActiveSelf);
        if (free < 0) return;
        var button = btnArray[free];
        button.Show(true);
        button.Interactable = onTap is not null;
        // The empty action replaces whatever the button did for the item before.
        button.OnClick.Set(onTap ?? (static () => { }));
        // Text and button share the index, so btnTextArray must match btnArray in order and be at
        // least as long.
        btnTextArray[free].Text = TextExtension.GetText(text);
        button.GetComponent<ButtonLook>()!.Kind = isMain ? ButtonKind.Main : ButtonKind.Secondary;
    }

    private void ClearButtons()
    {
        // Hiding the bar alone would not free the buttons, because Offer looks at each button's
        // own state.
        foreach (var button in btnArray) button.Show(false);
        bottomBtns.Show(false);
    }

    /// <summary>
    /// An empty bar stays hidden even when it is wished for.
    /// </summary>
    private void ShowButtons(bool isWished) => bottomBtns.Show(isWished && Array.Exists(btnArray, button => button.Owner.ActiveSelf));
}
