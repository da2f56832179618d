/*
 * Gives the nine record types of the market one shape, so that callers read cost, seller, count
 * and look without knowing which record they came from. Of chooses by the record's type and
 * rebuilds an ordinary item or guardian record through Piece, Stack or Companion. It sets either
 * Item or Guardian and leaves the other null. The properties rely on that: they look at Guardian
 * first and otherwise take Item as present.
 */
using DB;
using DB.game;
using DB.trade;

namespace Game;

/// <summary>What changes hands, whichever record of the market tells of it.</summary>
/// <param name="Cost">For all of it.</param>
/// <param name="SaleDate">When the sale began.</param>
/// <param name="Item">Equipment or a stack, as the seller had it; none for a guardian.</param>
internal sealed record TradeGoods(TradeUid Uid, int Cost, DateTime SaleDate, t_item? Item, t_guardian? Guardian = null)
{
    /// <summary>
    /// Derived from what is held, not stored: a guardian decides first, then a t_consume_item, and
    /// whatever remains counts as equipment.
    /// </summary>
    public eTradeType Type => Guardian is not null ? eTradeType.Guardian : Item is t_consume_item ? eTradeType.Consume : eTradeType.Equipment;

    /// <summary>
    /// A stack of 20 gives 20, while a piece of equipment or a guardian gives 1. Cost already
    /// covers the whole count and must not be multiplied by it.
    /// </summary>
    public int Count => Item is t_consume_item stack ? stack.count : 1;

    /// <summary>
    /// Without a guardian the item must be there; an instance built with neither throws here.
    /// </summary>
    public CharacterUid Seller => Guardian?.character_uid ?? Item!.character_uid;

    /// <summary>Whether the tables know it.</summary>
    public bool IsKnown => Guardian is not null ? Guardian.tblGuardian is not null : Item!.IsValidTbl();

    public Goods Look => Guardian?.tblGuardian is { } row ? Goods.LookOf(row) : Goods.LookOf(Item!);

    /// <summary>
    /// Offers and purchase logs pass on the seller's account, but sale logs pass on the buyer's.
    /// The account_uid of an item rebuilt from a sale log is therefore the buyer's, while
    /// character_uid, which Seller reads, is the seller's in all nine cases. A type that is not
    /// listed throws, so a new kind of record needs its own case here.
    /// </summary>
    public static TradeGoods Of(object record) => record switch
    {
        t_trade_equip_item r => new(r.trade_uid, r.cost, r.sale_date, Piece(
            r.seller_character_uid, r.seller_account_uid, r.item_uid, r.item_id, r.is_lock, r.enchant_level, r.enchant_count, r.enchant_try_max_count_reset_count,
            r.gem_socket_type, r.gem_socket_item_id, r.option_open_exp, r.option_open_value_id, r.expire_date)),
        t_trade_log_buy_equip_item r => new(r.trade_uid, r.cost, r.sale_date, Piece(
            r.seller_character_uid, r.seller_account_uid, r.item_uid, r.item_id, r.is_lock, r.enchant_level, r.enchant_count, r.enchant_try_max_count_reset_count,
            r.gem_socket_type, r.gem_socket_item_id, r.option_open_exp, r.option_open_value_id, r.expire_date)),
        t_trade_log_sell_equip_item r => new(r.trade_uid, r.cost, r.sale_date, Piece(
            r.seller_character_uid, r.buyer_account_uid, r.item_uid, r.item_id, r.is_lock, r.enchant_level, r.enchant_count, r.enchant_try_max_count_reset_count,
            r.gem_socket_type, r.gem_socket_item_id, r.option_open_exp, r.option_open_value_id, r.expire_date)),
        t_trade_consume_item r => new(r.trade_uid, r.cost, r.sale_date, Stack(r.seller_character_uid, r.seller_account_uid, r.item_uid, r.item_id, r.count, r.expire_date)),
        t_trade_log_buy_consume_item r => new(r.trade_uid, r.cost, r.sale_date, Stack(r.seller_character_uid, r.seller_account_uid, r.item_uid, r.item_id, r.count, r.expire_date)),
        t_trade_log_sell_consume_item r => new(r.trade_uid, r.cost, r.sale_date, Stack(r.seller_character_uid, r.buyer_account_uid, r.item_uid, r.item_id, r.count, r.expire_date)),
        t_trade_guardian r => new(r.trade_uid, r.cost, r.sale_date, null, Companion(r.seller_character_uid, r.guardian_uid, r.id, r.level, r.exp, r.passive_level)),
        t_trade_log_buy_guardian r => new(r.trade_uid, r.cost, r.sale_date, null, Companion(r.seller_character_uid, r.guardian_uid, r.id, r.level, r.exp, r.passive_level)),
        t_trade_log_sell_guardian r => new(r.trade_uid, r.cost, r.sale_date, null, Companion(r.seller_character_uid, r.guardian_uid, r.id, r.level, r.exp, r.passive_level)),
        _ => throw new ArgumentException($"The market does not trade {record.GetType().Name}.", nameof(record)),
    };

    /// <summary>
    /// The three equipment records share no type that is used here, so their fields come in one by
    /// one and by position. Level, count and resets are all short, and swapping two of them would
    /// still compile. The arrays for sockets, gems and options are handed on without being copied
    /// here.
    /// </summary>
    private static t_equip_item Piece(
        CharacterUid character, AccountUid account, ItemUid uid, ItemId id, bool isLocked, short enchantLevel, short enchantCount, short enchantResets,
        eItemGemColorType[] sockets, int[] gems, int optionExperience, int[] options, DateTime expires) => new()
        {
            character_uid = character,
            account_uid = account,
            item_uid = uid,
            item_id = id,
            is_lock = isLocked,
            enchant_level = enchantLevel,
            enchant_count = enchantCount,
            enchant_try_max_count_reset_count = enchantResets,
            gem_socket_type = sockets,
            gem_socket_item_id = gems,
            option_open_exp = optionExperience,
            option_open_value_id = options,
            expire_date = expires,
        };

    /// <summary>
    /// The count set here is what Count later returns, and the type built here is what makes Type
    /// answer Consume.
    /// </summary>
    private static t_consume_item Stack(CharacterUid character, AccountUid account, ItemUid uid, ItemId id, int count, DateTime expires) =>
        new() { character_uid = character, account_uid = account, item_uid = uid, item_id = id, count = count, expire_date = expires };

    /// <summary>
    /// Unlike Piece and Stack, this takes neither an account nor an expiry date.
    /// </summary>
    private static t_guardian Companion(CharacterUid character, GuardianUid uid, int id, byte level, int experience, byte[] passives) =>
        new() { character_uid = character, guardian_uid = uid, id = id, level = level, exp = experience, passive_level = passives };
}
