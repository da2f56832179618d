/*
 * Carries out both directions of the token exchange for one character. GiveForTokens and
 * SpendTokens take the payment at once and add an entry marked AtWork with a check_date five
 * seconds ahead. EndWalletsWork turns entries that are due to Done, and HasWalletNews tells
 * whether there are such entries. TakeTokens then credits the wallet and removes its entry,
 * whereas spent tokens go through ConfirmSpent, which marks the entry Confirmed, before
 * TakeForTokens gives the goods and removes it.
 */
using System.Security.Cryptography;
using System.Text;
using DB.game;
using TBL.TokenExchange;

namespace Service;

// The exchange office. The wallet takes a while for each exchange; then the player asks for the result.
internal sealed partial class Hand
{
    /// <summary>What the last step of an exchange has come to.</summary>
    private const byte AtWork = 1, Done = 2, Confirmed = 3;

    /// <summary>
    /// HalfAnAddress counts bytes of the hash, and 20 of them make 40 hex digits. MostAtOnce holds
    /// for each direction separately and includes finished exchanges that nobody has collected.
    /// </summary>
    private const int LongestAccount = 20, HalfAnAddress = 20, MostAtOnce = 20;

    private static readonly TimeSpan s_walletsWork = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Touched through the deed because callers change the balance; a character without a wallet is
    /// refused right here.
    /// </summary>
    private TokenWallet Wallet => Need(deed.Touch(deed.Service.Wallets, Uid.Value), eSERVER_ERROR.MWALLET_KLIP_INFO_FAILURE_1_1);

    public void ConnectWallet(string account)
    {
        Need(account.Length is > 0 and <= LongestAccount, eSERVER_ERROR.MWALLET_KLIP_CONNECTION_FAILURE_1_1);
        // One wallet for each character: a second connection is refused rather than replacing the
        // first and its tokens.
        Need(deed.Service.Wallets.Find(Uid.Value) == null, eSERVER_ERROR.MWALLET_KLIP_CONNECTION_FAILURE_2_1);
        // The address follows from the account and the character's uid alone, so the same pair
        // gives the same address, and two characters using one account name get different ones.
        var address = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{account} {Uid.Value}")).AsSpan(0, HalfAnAddress));
        deed.Add(deed.Service.Wallets, Uid.Value, new TokenWallet { owner = Uid, address = "0x" + address });
    }

    public void GiveForTokens(eMWalletTokenExchangeArrayIndexType type, int count)
    {
        var row = Need(ExchangeToToken.Map_.GetValueOrDefault(type), eSERVER_ERROR.MWALLET_EXCHANGE_TO_TOKEN_FAILURE_0_1);
        // Reading Wallet already refuses a character who has none, so nothing is paid for tokens
        // that would have nowhere to go.
        Need(Wallet != null && count > 0 && Tables.mwallet_exchange_to_token.Count < MostAtOnce, eSERVER_ERROR.MWALLET_EXCHANGE_TO_TOKEN_FAILURE_0_2);
        var (limit, place) = (Tables.mwallet_exchange_to_token_limit, (int)type);
        // The reset date is the midnight after the last exchange of this type; once it has passed,
        // the old count is ignored.
        var used = limit.reset_date[place] > deed.Now ? limit.exchange_count[place] : 0;
        // A limit below 1 means no limit. With a limit of 10 and 7 used, a count of 3 still passes
        // and 4 is refused.
        Need(row.DailyOutputLimit < 1 || count <= row.DailyOutputLimit - used, eSERVER_ERROR.MWALLET_EXCHANGE_TO_TOKEN_FAILURE_0_3);
        (limit.reset_date[place], limit.exchange_count[place]) = (deed.Now.Date.AddDays(1), used + count);
        var given = row.InputValue * count;
        if (type.IsAmber()) Pay(eCostType.YellowCash, given);
        else UseItems(row.InputItemID, given);
        // The amount of tokens is fixed now, so a later change to the table's quantities does not
        // alter an exchange under way.
        Tables.mwallet_exchange_to_token.Add(new t_mwallet_exchange_to_token
        {
            uid = deed.NewId(),
            in_type = type,
            in_id = row.InputItemID,
            in_value = given,
            out_token = row.OutputTokenQuantity * count,
            date = deed.Now,
            check_date = deed.Now + s_walletsWork,
            status = AtWork,
        });
    }

    /// <summary>The tokens come into the wallet.</summary>
    public void TakeTokens(MWalletExchangeToTokenUid uid)
    {
        var exchange = Need(Tables.mwallet_exchange_to_token.Find(exchange => exchange.uid == uid), eSERVER_ERROR.MWALLET_EXCHANGE_TO_TOKEN_COMPLETED_CHECK_FAILURE_1_1);
        // Only EndWalletsWork sets Done, so being past check_date is not enough by itself.
        Need(exchange.status == Done, eSERVER_ERROR.MWALLET_EXCHANGE_TO_TOKEN_COMPLETED_CHECK_FAILURE_2_1);
        Wallet[Need(ExchangeToToken.Map_.GetValueOrDefault(exchange.in_type)).TokenType] += exchange.out_token;
        // With the entry gone, asking again with the same uid fails instead of crediting twice.
        Tables.mwallet_exchange_to_token.Remove(exchange);
    }

    public void SpendTokens(int id, int count)
    {
        var row = Need(ExchangeToCost.Map_.GetValueOrDefault(id), eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_FAILURE_0_1);
        Need(count > 0 && count <= row.OneTimeMaxQuantity && Tables.mwallet_exchange_to_cost.Count < MostAtOnce, eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_FAILURE_0_2);
        var (wallet, tokens) = (Wallet, row.InputTokenQuantity * count);
        // The whole price must be there: at 10 tokens apiece, a count of 3 needs 30. They leave
        // the wallet now, though the goods come only with TakeForTokens.
        Need(wallet[row.TokenType] >= tokens, eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_FAILURE_0_3);
        wallet[row.TokenType] -= tokens;
        Tables.mwallet_exchange_to_cost.Add(new t_mwallet_exchange_to_cost
        {
            uid = deed.NewId(),
            in_token = tokens,
            out_type = row.OutputType,
            out_id = row.OutputID,
            out_value = row.OutputValue * count,
            date = deed.Now,
            check_date = deed.Now + s_walletsWork,
            status = AtWork,
        });
    }

    public void ConfirmSpent(MWalletExchangeToCostUid uid)
    {
        var exchange = Need(Tables.mwallet_exchange_to_cost.Find(exchange => exchange.uid == uid), eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_COMPLETED_CHECK_FAILURE_1_1);
        Need(exchange.status == Done, eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_COMPLETED_CHECK_FAILURE_2_1);
        // Nothing is given yet. A repeated confirmation is refused, since the status is no longer
        // Done.
        exchange.status = Confirmed;
    }

    /// <summary>Gives what the tokens were spent on.</summary>
    public void TakeForTokens(MWalletExchangeToCostUid uid)
    {
        var exchange = Need(Tables.mwallet_exchange_to_cost.Find(exchange => exchange.uid == uid), eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_COMPLETED_FAILURE_1_1);
        Need(exchange.status == Confirmed, eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_COMPLETED_FAILURE_1_2);
        if (exchange.out_type.IsAmber())
        {
            // Checked before giving, and a refusal comes before the entry is removed, so the
            // player can make room and ask again.
            Need(CanHold(eCostType.YellowCash, exchange.out_value), eSERVER_ERROR.MAIL_REWARD_OVERFLOW_COST);
            Give(eCostType.YellowCash, exchange.out_value);
        }
        else
        {
            GiveBack(exchange.out_id, exchange.out_value);
        }
        Tables.mwallet_exchange_to_cost.Remove(exchange);
    }

    /// <summary>The wallet has done its work for these.</summary>
    public void EndWalletsWork()
    {
        // An entry is due from the very moment of its check_date. HasWalletNews tests the same
        // condition, so change both together; otherwise it would report work that this method
        // leaves undone, or miss some.
        foreach (var exchange in Tables.mwallet_exchange_to_token)
            if (exchange.status == AtWork && exchange.check_date <= deed.Now) exchange.status = Done;
        foreach (var exchange in Tables.mwallet_exchange_to_cost)
            if (exchange.status == AtWork && exchange.check_date <= deed.Now) exchange.status = Done;
    }

    /// <summary>Whether the wallet is done with something that it still counts as work.</summary>
    public static bool HasWalletNews(PCTables tables, DateTime now)
    {
        // Needs only the tables and a time, so it can be asked without a deed, and it changes
        // nothing.
        foreach (var exchange in tables.mwallet_exchange_to_token)
            if (exchange.status == AtWork && exchange.check_date <= now) return true;
        foreach (var exchange in tables.mwallet_exchange_to_cost)
            if (exchange.status == AtWork && exchange.check_date <= now) return true;
        return false;
    }

    private void UseItems(ItemId id, int count)
    {
        // FindAll makes a list of its own, so Take may change the inventory during the loop. For
        // 60 from stacks of 40 and 50, it takes 40, then 20, and any further stack gives 0 and is
        // left alone.
        foreach (var stack in Tables.consume_inventory.FindAll(stack => stack.item_id == id))
        {
            var taken = Math.Min(stack.count, count);
            if (taken > 0) Take(stack.item_uid, taken);
            count -= taken;
        }
        // Anything still left in count means the stacks together were too few.
        Need(count <= 0, eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
    }
}
