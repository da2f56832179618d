using DB.game;
using OutGame;
using TBL.Drop;
using TBL.ItemTable;
using LevelRow = TBL.PlayerLevelTable.Character;
using TBL.RewardTable;

namespace Service;

/// <summary>Gives one reward to a character and gathers what the client shows of it.</summary>
internal sealed class Rewards(Deed deed, Hand hand, eRewardReasonType reason)
{
    private const int Certain = 10_000;

    private readonly PCTables _tables = hand.Tables;

    public RewardInfo Shown { get; } = new() { rewardType = reason };

    /// <summary>There was more than the bag could hold.</summary>
    public bool LeftBehind { get; private set; }

    /// <summary>What a killed monster leaves. Chances are told in ten-thousandths; lists are chosen from by weight.</summary>
    /// <param name="hasCosts">False for who is too strong to be paid for it.</param>
    /// <param name="hasItems">False for whom nothing lies there.</param>
    /// <param name="gains">So much more of it the character finds.</param>
    public void AddDrop(int dropId, bool hasCosts = true, bool hasItems = true, (float Experience, float Gold)? gains = null)
    {
        if (!Drop.Map_.TryGetValue(dropId, out var drop)) return;
        var (moreExperience, moreGold) = gains ?? (1, 1);
        AddExperience((long)(deed.Random.NextInt64(drop.EXPMin, Math.Max(drop.EXPMin, drop.EXPMax) + 1) * moreExperience));
        for (var i = 0; hasCosts && i < drop.CostType.Length; i++)
            AddCost(drop.CostType[i], (int)(deed.Random.Next(drop.CostMin[i], Math.Max(drop.CostMin[i], drop.CostMax[i]) + 1) * (drop.CostType[i] == eCostType.Gold ? moreGold : 1)));
        if (!hasItems) return;
        if (deed.Random.Next(Certain) < drop.NormalDefaultProb && NormalDrop.Map_.GetValueOrDefault(Choose(drop.NormalDropID, drop.NormalProb)) is { } normal
            && ChooseIndex(normal.ItemID, normal.Prob) is >= 0 and var index)
            AddItem(normal.ItemID[index], Math.Max(1, normal.ItemCount[index]));
        if (deed.Random.Next(Certain) < drop.ClassDefaultProb && ClassDrop.Map_.GetValueOrDefault(Choose(drop.ClassDropID, drop.ClassProb)) is { } ofClass)
            AddItem(ClassItems.Find(Choose(ofClass.ClassItemGroupID, ofClass.Prob), _tables.class_type), 1);
    }

    /// <summary>Finds that somebody asks for. They need room whatever comes, or he could ask again until he likes what fits.</summary>
    /// <param name="kept">So many places have to be left for what is drawn next.</param>
    public void AddDraws(int dropId, int count = 1, int kept = 0)
    {
        Need(_tables.PlacesForDraws(dropId, count) + kept is var places && (places == 0 || places <= hand.Room), eSERVER_ERROR.INVENTORY_FULL);
        for (var i = 0; i < count; i++) AddDrop(dropId);
    }

    /// <param name="times">So much more of everything that can be counted.</param>
    public void AddFixed(int rewardId, int times = 1)
    {
        if (!FixedReward.Map_.TryGetValue(rewardId, out var reward)) return;
        foreach (var part in reward.Parts(_tables.class_type, Enum.GetValues<RewardKind>())) Add(part with { Count = part.Count * Math.Max(1, times) });
    }

    public void AddCost(eCostType type, int value)
    {
        if (type == eCostType.None || value <= 0) return;
        hand.Give(type, value);
        // What players send each other is not earned anew each time.
        if (reason != eRewardReasonType.MailReward) hand.Tally(eAchievementType.Get_Cost_Quantity, value, (int)type);
        Shown.costList.Add(new CostInfo { type = type, value = value });
    }

    public void AddItem(ItemId id, int count)
    {
        // What is worn lies in no stack.
        if (count > 1 && Item.Map_.GetValueOrDefault(id) is { ItemGroupType: not eItemGroupType.Consume })
        {
            for (var i = 0; i < count; i++) AddItem(id, 1);
            return;
        }
        // What a monster leaves stays behind when the bag is full, what a match brings comes by mail. Everything else has to wait for room.
        if (!hand.HasRoomFor(id, count) && (reason == eRewardReasonType.MonsterDead || hand.Post(reason, id, count)))
        {
            LeftBehind = true;
            return;
        }
        switch (id > 0 ? hand.Give(id, count) : null)
        {
            case t_costume_equip_item costume: Shown.costumeItems.Add(costume.Sent()); break;
            case t_equip_item equipment: Shown.items.Add(equipment.Sent()); break;
            case t_consume_item consumable: Shown.consumeItems.Add(consumable.Sent()); break;
        }
    }

    public void AddExperience(long amount)
    {
        if (amount <= 0) return;
        _tables.exp.value += amount;
        _tables.exp.update_date = deed.Now;
        Shown.addExp += amount;
        while (Array.Find(LevelRow.Array_, row => row.ClassType == _tables.class_type && row.Level == _tables.character.level + 1) is { } next
            && _tables.exp.value >= next.MinExp)
        {
            _tables.character.level++;
            Shown.levelUp++;
        }
        if (Shown.levelUp > 0)
        {
            hand.Tally(eAchievementType.Character_LevelUp, Shown.levelUp);
            if (hand.HasTimeForQuests) hand.BeginDueQuests();
        }
        // Who lies dead still has to stand up.
        if (Shown.levelUp > 0 && _tables.hp.value > 0) _tables.hp.value = Stats.Of(_tables).MaxHealth;
    }

    /// <summary>Adds what was paid for. Money for which the purse has no room has to wait, or it would be lost.</summary>
    public void AddPaid(RewardPart part)
    {
        Need(part.Kind != RewardKind.Cost || _tables.CanRecieveGoods((eCostType)part.Id, (int)part.Count), eSERVER_ERROR.ITEM_USE_OVERFLOW_COST);
        Add(part);
    }

    public void Add(RewardPart part)
    {
        if (part.Count <= 0) return;
        switch (part.Kind)
        {
            case RewardKind.Experience: AddExperience(part.Count); break;
            case RewardKind.Cost: AddCost((eCostType)part.Id, (int)part.Count); break;
            case RewardKind.Item or RewardKind.ClassItem: AddItem(part.Id, (int)part.Count); break;
            case RewardKind.Title when hand.GiveTitle((short)part.Id): Shown.titleIds.Add((short)part.Id); break;
            case RewardKind.Guardian:
                for (var i = 0; i < part.Count; i++) Shown.guardianUidList.Add(hand.GiveGuardian(part.Id));
                break;
            case RewardKind.StylePoints:
                hand.GiveStylePoints((int)part.Count);
                Shown.addStyleExp += (int)part.Count;
                break;
        }
    }

    private int Choose(int[] values, int[] weights) => ChooseIndex(values, weights) is >= 0 and var index ? values[index] : 0;

    private int ChooseIndex(int[] values, int[] weights)
    {
        var drawn = deed.Random.Next(Math.Max(1, Enumerable.Range(0, values.Length).Sum(Weight)));
        for (var i = 0; i < values.Length; i++)
        {
            if (drawn < Weight(i)) return i;
            drawn -= Weight(i);
        }
        return -1;

        int Weight(int index) => values[index] > 0 ? Math.Max(0, weights[index]) : 0;
    }
}
