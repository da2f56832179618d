using DB.game;
using TBL.Costume;
using TBL.ItemTable;
using TBL.RewardTable;
using static Service.Deed;

namespace Service;

/// <summary>
/// Draws from a basket of costumes. Whoever has paid for as many draws as the basket names gets its featured costume on top of the next one.
/// </summary>
internal sealed class CostumeDraw
{
    private const int MostAtOnce = 10;

    private readonly Hand _hand;
    private readonly CostumeGatcha _basket;
    private readonly CostumeGatchaRandom _prizes;

    /// <summary>What found no room.</summary>
    private readonly List<RewardPart> _left = [];

    public CostumeDraw(Hand hand, short basket)
    {
        (_hand, Drawn, Certain) = (hand, hand.Reward(eRewardReasonType.None), hand.Reward(eRewardReasonType.None));
        _basket = Need(CostumeGatcha.Map_.GetValueOrDefault(basket));
        Need(_basket.SellPeriodStartDate <= hand.Deed.Now && hand.Deed.Now <= _basket.SellPeriodEndDate && !_basket.NonApplyClassType.Contains(Wearer));
        _prizes = Need(CostumeGatchaRandom.Map_.GetValueOrDefault(_basket.CostumeGatchaRandomID));
    }

    public Rewards Drawn { get; }

    /// <summary>The featured costume, if it had to come.</summary>
    public Rewards Certain { get; }

    private eCharacterClassType Wearer => _hand.Tables.class_type;

    /// <summary>What a reference means for a class; 0 when there is nothing for it.</summary>
    public static int Resolve(int id, bool isGroup, eCharacterClassType wearer) => isGroup ? ClassItems.Find(id, wearer) : id;

    public void Buy(int count)
    {
        Need(count is > 0 and <= MostAtOnce);
        _hand.UseItem(_prizes.GatchaTicketItemID, count);
        for (var i = 0; i < count; i++)
        {
            Draw();
            Count();
        }
        SendRest();
    }

    /// <summary>One free draw in each while, from whichever basket.</summary>
    public void TakeFree()
    {
        var (character, now) = (_hand.Tables.character, _hand.Deed.Now);
        Need(CostumeGatchaBasicInfo.Array_ is [var rules, ..] && now - character.last_free_costume_gacha_date >= rules.FreeGatchaRefreshTime);
        character.last_free_costume_gacha_date = now;
        Draw();
        SendRest();
    }

    private void Draw()
    {
        var chances = new int[_prizes.Prob.Length];
        for (var i = 0; i < chances.Length; i++) chances[i] = PrizeAt(i) > 0 ? _prizes.Prob[i] : 0;
        Need(chances.Sum() > 0);
        var drawn = _hand.Deed.Random.Next(chances.Sum());
        var prize = Array.FindIndex(chances, chance => (drawn -= chance) < 0);
        Give(PrizeAt(prize), _prizes.Quantity[prize]);
    }

    private int PrizeAt(int index) => Resolve(_prizes.RandomItemID[index], _prizes.IsClassItemGroup[index], Wearer);

    private void Give(int item, int count)
    {
        if (_hand.HasRoomFor(item, count))
        {
            Drawn.AddItem(item, count);
            return;
        }
        _left.Add(new RewardPart(RewardKind.Item, item, count));
        Drawn.Shown.consumeItems.Add(new t_consume_item { item_id = item, count = count });
    }

    /// <summary>Nobody loses a draw to a full bag.</summary>
    private void SendRest() => _hand.Send(eMailType.ShopInAppBuy, _left);

    private void Count()
    {
        if (_basket.FixedCounts == 0) return;
        var counts = _hand.Tables.costume_gacha_fixed_count;
        var count = counts.Find(row => row.group_id == _basket.CountGroupID);
        if (count == null) counts.Add(count = new t_costume_gacha_fixed_count { group_id = _basket.CountGroupID });
        count.gacha_id = _basket.GatchaID;
        if (count.count < _basket.FixedCounts)
        {
            count.count++;
            return;
        }
        (count.count, count.used) = (0, true);
        Certain.AddItem(Resolve(_basket.ObjectiveCostumeID, _basket.IsClassItemGroup, Wearer), 1);
    }
}
